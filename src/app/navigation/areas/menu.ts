/** What is sold, and putting it together. */
export { Menu } from '@screens/Menu';
export { OrderBuilder } from '@screens/OrderBuilder';
