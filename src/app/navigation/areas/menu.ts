/** What is sold, and putting it together. */
export { Menu } from '@screens/Menu';
export { OrderBuilder, OrderBuilder as MakeYourOfferStep } from '@screens/OrderBuilder';
export {
  MakeYourPizza,
  PizzaByHalves as PizzaBase,
  PizzaByHalves as PizzaLeftHalf,
  PizzaByHalves as PizzaRightHalf,
} from '@screens/PizzaBuilder';
export { Promotions } from '@screens/Promotions';
