import { INGREDIENT_ACTIONS } from '@constants/pizzas';
import { isByHalvesCategory, isMakeYourPizzaCategory, isPizza } from '@constants/products';
import { getCrust, getSize } from '@translations/names';
import { ownTexts } from '@translations/tables';
import { firstToUpper } from '@utils/texts';
import {
  type CartComposition,
  type GroupProduct,
  type Ingredient,
  isOfferLine,
  isProductLine,
  type NewLine,
} from '../models/cart';

const strings = ownTexts(
  { add: 'con', remove: 'sin', whole: 'Todo: ', left: 'Izquierda: ', right: 'Derecha: ' },
  { add: 'com', remove: 'sem', whole: 'Toda: ', left: 'Esquerda: ', right: 'Direita: ' },
);

/** Whether an ingredient's name is an instruction by itself, such as "sin cortar" (not sliced). */
const isInstruction = (name: string) => {
  const words = name.toLowerCase().split(/\s+/);
  return words.includes(strings.ADD()) || words.includes(strings.REMOVE());
};

const amountOf = ({ quantity = 1 }: Ingredient) => (quantity > 1 ? ` x${quantity}` : '');

const sentence = (phrases: readonly string[]) => firstToUpper(phrases.join(', '));

const PREPOSITION = { add: strings.ADD, remove: strings.REMOVE };

const getIngredientName = (ingredient: Ingredient) => {
  const name = ingredient.name.toLowerCase();
  return (isInstruction(name) ? name : `${PREPOSITION[ingredient.action]()} ${name}`) + amountOf(ingredient);
};

/** Describes how the customer has changed a recipe. */
export const changesText = (ingredients: readonly Ingredient[]) =>
  sentence(ingredients.map(getIngredientName));

/** Lists the ingredients of a pizza that the customer has designed, or those that both halves share. */
const getCustomIngredients = (ingredients: readonly Ingredient[]) =>
  sentence(
    ingredients.map(ingredient =>
      ingredient.action === INGREDIENT_ACTIONS.REMOVE
        ? getIngredientName(ingredient)
        : ingredient.name.toLowerCase() + amountOf(ingredient),
    ),
  );

const isOnBoth =
  (other: readonly Ingredient[]) =>
  ({ id, quantity, action }: Ingredient) =>
    other.some(each => each.id === id && each.quantity === quantity && each.action === action);

export interface LinePart {
  title: string;
  text: string;
}

/** Describes the ingredients of both halves. Ingredients that are on both are listed once. */
const getPizzaByHalves = ({ left, right }: NonNullable<CartComposition['halves']>): LinePart[] => {
  const [onLeft, onRight] = [left.ingredients ?? [], right.ingredients ?? []];
  const both = onLeft.filter(isOnBoth(onRight));
  return [
    { title: strings.WHOLE(), ingredients: both },
    { title: strings.LEFT(), name: left.name, ingredients: onLeft.filter(each => !both.includes(each)) },
    {
      title: strings.RIGHT(),
      name: right.name,
      ingredients: onRight.filter(each => !isOnBoth(onLeft)(each)),
    },
  ]
    .map(({ title, name, ingredients }) => ({
      title,
      text: name
        ? [name, ingredients.map(getIngredientName).join(', ')].filter(Boolean).join(' ')
        : getCustomIngredients(ingredients),
    }))
    .filter(({ text }) => text !== '');
};

type Product = CartComposition & { variantName?: string; name: string };

const isCustom = ({ category, halves }: Product) =>
  halves !== undefined || isByHalvesCategory(category) || isMakeYourPizzaCategory(category);

/** The size and crust of a pizza, or the variant's name of any other product. */
const versionOf = ({ menuableType, crust, size, side, variantName }: Product) =>
  isPizza(menuableType)
    ? [getCrust(crust), getSize(size)].filter(Boolean).join(', ') || variantName
    : (side?.name ?? variantName);

/** The short description that stands below a line's name. */
export const summaryOf = (line: NewLine): string[] => {
  if (!isProductLine(line)) return [];
  const version = versionOf(line) || line.description;
  const isNamedTwice = version?.toLowerCase() === line.name.toLowerCase();
  return [
    isNamedTwice ? undefined : version,
    !isCustom(line) && line.ingredients ? changesText(line.ingredients) : undefined,
  ].filter(text => text !== undefined && text !== '') as string[];
};

const partsOfProduct = (product: Product): LinePart[] => [
  ...(product.ingredients?.length ? [{ title: '', text: getCustomIngredients(product.ingredients) }] : []),
  ...(product.halves ? getPizzaByHalves(product.halves) : []),
];

const madeOf = (product: Product) =>
  isCustom(product)
    ? partsOfProduct(product)
        .map(({ title, text }) => title + text)
        .join(' ')
    : changesText(product.ingredients ?? []);

/** Describes the parts of a combo or of a pizza that the customer has designed. Other lines have none. */
export const partsOf = (line: NewLine): LinePart[] => {
  if (isOfferLine(line)) {
    return line.groupProducts.map(product => {
      const title = [product.name, versionOf(product)].filter(Boolean).join(', ');
      const text = madeOf(product);
      return { title: text ? `${title}\n` : title, text };
    });
  }
  return isProductLine(line) && isCustom(line) ? partsOfProduct(line) : [];
};

const getPizzaSubtitle = ({ size, crust }: GroupProduct) =>
  [getSize(size), getCrust(crust)?.toLowerCase()].filter(Boolean).join(', ');

/** The description that stands below the name of a combo's product. */
export const detailsOf = (product: GroupProduct): string[] => {
  const version = isPizza(product.menuableType) ? getPizzaSubtitle(product) : versionOf(product);
  return [version ?? '', madeOf(product)].filter(text => text !== '' && text !== product.name);
};
