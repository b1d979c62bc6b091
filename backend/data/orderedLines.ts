/*
 * Turns a planned order into the cart lines that pricing works on. `linesOf` finds ingredient and
 * offer ids in the given menu, takes product ids from `choices` and names from the country's
 * words, and `cartLine` picks the shape of each line. The helpers share the country, menu and
 * settings through their closure. Ingredients and offers that the menu lacks are dropped without
 * an error.
 */
import type { CartLine, GroupProduct, IngredientChange } from '../../wire/cartLines';
import type { Country } from '../../wire/sets';
import { moneyText } from '../rules/moneyText';
import type { PricingTerms } from '../rules/terms';
import { menuableOf, productIdOf } from './choices';
import { customerNames } from './customers';
import { locals } from './locals';
import type { IngredientKey } from './structure/ingredients';
import type { LinePlan, OrderPlan } from './structure/orders';

type Sold = Omit<GroupProduct, 'offer_group_id'>;

/** Converts planned lines into cart lines. */
export function linesOf(country: Country, plan: OrderPlan, { menu, settings }: PricingTerms) {
  const words = locals[country].menu;

  const changes = (keys: readonly IngredientKey[] = [], action: IngredientChange['action']) =>
    keys.flatMap((key): IngredientChange[] => {
      const found = menu.ingredients.find(one => one.key === key);
      // Only an added ingredient carries a quantity: `add` gives 1, and `remove` gives undefined.
      return found
        ? [{ id: found.id, name: found.name, action, quantity: action === 'add' ? 1 : undefined }]
        : [];
    });

  const product = (line: Extract<LinePlan, { pizza: unknown } | { item: unknown }>): Sold => {
    // Only pizzas can have changes. Additions come before removals, and without either
    // `ingredients` is undefined instead of an empty list.
    const added = 'pizza' in line ? [...changes(line.add, 'add'), ...changes(line.remove, 'remove')] : [];
    return {
      ...menuableOf(country, line),
      name: 'pizza' in line ? words.pizzas[line.pizza].name : words.complements[line.item].name,
      ingredients: added.length > 0 ? added : undefined,
      side: line.sauce && {
        menuable_type: 'Complement',
        menuable_id: productIdOf(line.sauce),
        name: words.complements[line.sauce].name,
      },
    };
  };

  const giftCard = (): CartLine => {
    // In settings.ts the first amount is a text, such as '20' in Panama, so it is converted before
    // it is used as a number.
    const amount = Number(settings.gift_cards_amounts[0]?.showing_price);
    const { ana, beto } = customerNames[country];
    return {
      name: `Gift Card Crustova ${moneyText(country, amount)}`,
      amount,
      message: country === 'pt' ? 'Feliz aniversário!' : '¡Feliz cumpleaños!',
      buyer: { name: ana, email: 'ana@mail.com' },
      receiver: { name: beto, email: 'beto@mail.com' },
    };
  };

  const cartLine = (line: LinePlan): CartLine[] => {
    // This test must come first, because `in` throws a TypeError on a string.
    if (line === 'giftCard') return [giftCard()];
    if ('halves' in line) {
      const [left, right] = line.halves;
      const half = (pizza: typeof left) => ({
        menuable_type: 'PizzaVariant' as const,
        menuable_id: menuableOf(country, { pizza, dough: line.dough }).menuable_id,
        name: words.pizzas[pizza].name,
      });
      // The changes belong to the left half only; both halves share the line's dough.
      const { add, remove } = line.onLeft;
      return [
        {
          ...menuableOf(country, { pizza: 'halves', dough: line.dough }),
          name: words.pizzas.halves.name,
          quantity: 1,
          halves: {
            left: { ...half(left), ingredients: [...changes(add, 'add'), ...changes(remove, 'remove')] },
            right: half(right),
          },
        },
      ];
    }
    if ('offer' in line) {
      const offer = menu.offers.find(({ key }) => key === line.offer);
      if (!offer) return [];
      return [
        {
          offer_id: offer.id,
          offer_type: offer.offer_type,
          quantity: 1,
          group_products: line.picks.flatMap((pick, index) => {
            // Picks and steps are matched by position: in an offer with two steps, a third pick is
            // left out.
            const step = offer.steps[index];
            return step ? [{ ...product(pick), offer_group_id: step.id }] : [];
          }),
        },
      ];
    }
    return [{ ...product(line), quantity: line.quantity ?? 1, with_loyalty: line.forPoints }];
  };

  return plan.lines.flatMap(cartLine);
}
