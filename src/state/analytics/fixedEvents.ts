const event = (eventName: string, step: string, eventType: 'active' | 'passive', description: string) => ({
  eventName,
  description,
  step,
  eventType,
});

const tabPress = (tab: string) =>
  event(`${tab.toLowerCase()}_tab_press`, 'home', 'active', `User presses ${tab} in bottom tab bar`);

export const fixedEvents = {
  APP_START_MENU: event('session_start_menu', 'menu', 'passive', 'Sessions started with menu ready'),
  ADD_TO_CART: event('add_to_cart', 'menu', 'active', 'User adds item to cart from menu'),
  GO_TO_CART: event('go_to_cart', 'menu', 'active', 'User presses add to cart button in menu'),
  IN_CART: event('in_cart', 'checkout', 'passive', 'User is in cart screen'),
  CONFIRM_ORDER: event('confirm_order', 'checkout', 'active', 'User confirms order in cart'),
  ORDER_CANCELED: event(
    'order_canceled',
    'checkout',
    'active',
    'User cancels order in order generating dialog in cart',
  ),
  ORDER_GENERATED: event(
    'order_generated',
    'checkout',
    'passive',
    'The order is paid and generated successfully',
  ),
  ORDER_ERROR: event('order_error', 'checkout', 'passive', 'Error in payment or generating order'),
  GO_TO_ORDERS: event(
    'go_to_orders',
    'checkout',
    'active',
    'User presses go to order button in order generated dialog',
  ),
  ACTUAL_ORDERS: event(
    'actual_orders',
    'checkout',
    'passive',
    'User navigates to actual orders after pressing button go to order button in order generated dialog',
  ),
  MENU: tabPress('Menu'),
  PROMOTIONS: tabPress('Promotions'),
  POINTS: tabPress('Points'),
  ORDERS: tabPress('Orders'),
  PROFILE: tabPress('Profile'),
  OPEN_GIFT_CARD: { eventName: 'open_gift_card', description: 'User opens Gift Card' },
};
