/** The words by which the app recognises where a link leads. */
export const deepLinkKeywords = {
  MENU: 'menu',
  QUICK_ORDER: 'quickorder',
  ORDER_BUILDER: 'order-builder',
} as const;
