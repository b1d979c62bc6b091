/** What is sold, and putting it together. */

export { MakeYourOfferStep } from '@screens/MakeYourOfferStep';
export { Menu } from '@screens/Menu';
export { OrderBuilder } from '@screens/OrderBuilder';
export {
  MakeYourPizza,
  PizzaByHalves as PizzaBase,
  PizzaByHalves as PizzaLeftHalf,
  PizzaByHalves as PizzaRightHalf,
} from '@screens/PizzaBuilder';
export { Promotions } from '@screens/Promotions';
