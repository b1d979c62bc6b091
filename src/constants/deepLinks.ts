/** What a link leads to is told by the words in it. */
export const deepLinkKeywords = {
  MENU: 'menu',
  QUICK_ORDER: 'quickorder',
  ORDER_BUILDER: 'order-builder',
} as const;
