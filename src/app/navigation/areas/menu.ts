/** The screens for the menu, offers and pizzas. */

export { MakeYourOfferStep } from '@screens/MakeYourOfferStep';
export { Menu } from '@screens/Menu';
export { OrderBuilder } from '@screens/OrderBuilder';
export { MakeYourPizza } from '@screens/PizzaBuilder/MakeYourPizza';
export { PizzaBase, PizzaLeftHalf, PizzaRightHalf } from '@screens/PizzaBuilder/PizzaByHalves';
export { Promotions } from '@screens/Promotions';
