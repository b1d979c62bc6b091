/*
 * Shows menu cards, offers, cart lines, suggestions and price buttons with sample data. The cards
 * read the state around them, so two kinds of separate store are filled here: one for a customer
 * with loyalty benefits and a full cart, one with a small menu. The ids tie the samples together:
 * cart lines, benefits and variants refer to products and offers by number. The app's own store is
 * changed as well, when the module loads.
 */
import { ProductModalTitle } from '@components/ProductModalTitle';
import { MenuItemCard } from '@screens/Menu/components/MenuItemCard';
import { OfferCartLine } from '@screens/Menu/components/OfferCartLine';
import { OfferItem } from '@screens/Menu/components/OfferItem';
import { OrderBuilderOfferItem } from '@screens/Menu/components/OrderBuilderOfferItem';
import { ProductButton } from '@screens/Menu/components/ProductButton';
import type { MenuEntry, MenuVariant, Promotion } from '@services/models/menu';
import { authFetches } from '@state/auth/slice';
import { cartFetches } from '@state/cart/slice';
import { createStore } from '@state/createStore';
import { useAppSelector } from '@state/hooks';
import { loyaltiesFetches } from '@state/loyalties/slice';
import { menuFetches } from '@state/menu/slice';
import { settingsActions } from '@state/settings/actions';
import { settingsFetches } from '@state/settings/slice';
import { store as galleryStore } from '@state/store';
import type { Picture } from '@wire/pictures';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { PlainItem } from '../../src/app/unused/PlainItem';
import { SuggestedItem } from '../../src/app/unused/SuggestedItem';
import { sampleCombo, sampleLine, sampleProduct, samplePromotion, sampleUser } from '../../test/samples';

/**
 * The colour is written with %23, because a bare # would begin the fragment of the URL and cut the
 * drawing off.
 */
const drawing =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 14"><path fill="%23ffd06e" d="M0 0h36v14H0z"/><circle fill="tomato" cx="18" cy="7" r="5"/></svg>';

const pictures: Picture[] = [
  {
    id: 1,
    url: drawing,
    key: 'pizza',
    category: 'photo',
    thumbnails: { small: drawing, medium: drawing, large: drawing },
  },
];

const LONG =
  'Salsa de tomate, queso mozzarella, champiñones salteados, aceitunas negras y albahaca fresca de la huerta';

/**
 * Values in more come after the name and the pictures, so an example can replace either.
 */
const product = (id: number, name: string, more: Partial<MenuEntry['menuable']> = {}) =>
  sampleProduct({ id, menuable: { name, pictures, ...more } });

/**
 * Takes the same arguments as product and then overrides the type, which has to come after the
 * spread.
 */
const pizzaOf = (...about: Parameters<typeof product>): MenuEntry => ({
  ...product(...about),
  menuableType: 'Pizza',
});

const products = [
  product(1, 'Pepperoni', { foodType: ['spicy'], loyaltyMultiplier: 2, description: LONG }),
  product(2, 'Cuatro quesos', { foodType: ['vegetarian', 'mild'], loyaltyMultiplier: 1.5 }),
  pizzaOf(3, 'Marinera'),
  pizzaOf(4, 'Cuatro estaciones con jamón ibérico, champiñones, aceitunas y tomate'),
  product(5, 'Cerveza', { isAlcohol: true }),
];

const offer = (id: number, name: string, more: Partial<Promotion> = {}) =>
  samplePromotion({ id, name, pictures, ...more });

/**
 * Makes one entry, not one for each level below it: levelsUpTo(2) gives a list with level 2 alone.
 */
const levelsUpTo = (level: number) => ({ loyaltyLevels: [{ id: level, name: '', level }] });

const offers = [
  offer(11, 'Combo Familiar', {
    description:
      'Dos pizzas familiares con hasta tres ingredientes cada una, una bebida de un litro y medio, palitos de ajo con salsa y un postre para compartir entre todos',
  }),
  offer(12, 'Dúo', { discount: 20 }),
  offer(13, 'Regalón Bronce', levelsUpTo(1)),
  offer(14, 'Regalón Plata', levelsUpTo(2)),
  offer(15, 'Regalón Oro', { ...levelsUpTo(3), loyaltyMultiplier: 2 }),
];

/**
 * Its offerId is that of the offer "Regalón Plata" above, so this cart line belongs to an offer
 * that is also shown as a card. Keep the two numbers equal.
 */
const combo = sampleCombo({
  offerId: 14,
  name: 'Regalón Plata',
  minPrice: 13_990,
  total: 18_480,
  groupProducts: [
    {
      offerGroupId: 1,
      menuableId: 1,
      menuableType: 'PizzaVariant',
      name: 'Pepperoni',
      size: 'family',
      crust: 'traditional',
      ingredients: [{ id: 1, name: 'Jamón', action: 'add' }],
      subtotal: 12_990,
      total: 14_490,
    },
    {
      offerGroupId: 2,
      menuableId: 2,
      menuableType: 'ComplementVariant',
      name: 'Cola',
      variantName: '1,5 L',
      subtotal: 2490,
      total: 2490,
    },
  ],
});

/**
 * The benefits belong to level 2, the level of the user in storeWith. They point to the products 3
 * and 4: the first has a discount of 20 tied to the family size, the second one of 10 without a
 * size.
 */
const discounts = [
  {
    level: 2,
    loyaltyBenefits: [
      { category: 'pizza', discount: 20, pizzaSize: 'family', products: [{ id: 3 }] },
      { category: 'pizza', discount: 10, products: [{ id: 4 }] },
    ],
  },
];

/** A customer of the silver level at an hour at which no alcohol is sold. */
const storeWith = (values: { showRebranding: boolean }) => {
  // A fresh store for each call keeps the two brand examples apart from each other and from the
  // app's store.
  const store = createStore([], []);
  const before = store.getState().settings.remoteConfigValues;
  store.dispatch(settingsActions.setRemoteConfigValues({ ...before, ...values, showLoyalty: true }));
  // Opening and closing at the same time leaves no selling hours, so the beer looks the same at
  // whatever hour the gallery is viewed.
  store.dispatch(
    settingsFetches.GET_SETTINGS.success({
      openingAlcoholTime: '10:00',
      closingAlcoholTime: '10:00',
    } as never),
  );
  store.dispatch(authFetches.USER_INFO.success(sampleUser({ loyaltyLevel: 2 })));
  store.dispatch(loyaltiesFetches.GET_LOYALTY_LEVELS.success(discounts as never));
  // Puts product 2 into the cart twelve times, along with the combo of offer 14, so one product
  // card and one offer card have a counterpart in the cart.
  store.dispatch(
    cartFetches.UPDATE_CART_PRICES.success({
      items: [sampleLine({ menuableId: 2, menuableType: 'Complement', quantity: 12 }), combo],
      total: 0,
    }),
  );
  return store;
};

const Cards = ({ showRebranding }: { showRebranding: boolean }) => (
  <Provider store={storeWith({ showRebranding })}>
    {products.map(entry => (
      <MenuItemCard key={entry.id} entry={entry} />
    ))}
    {offers.map(each => (
      <OrderBuilderOfferItem key={each.id} offer={each} />
    ))}
    <OfferCartLine line={combo} isClassic={false} />
  </Provider>
);

/**
 * One id serves the variant, its menuableId and the nested menuable, so they can't drift apart
 * unless more overrides one.
 */
const variant = (id: number, name: string, price: number, more: Partial<MenuVariant> = {}): MenuVariant => ({
  id,
  name,
  price,
  priceCurrency: 'CLP',
  menuableId: id,
  menuableType: 'PizzaVariant',
  menuable: { id, name, nutritionalInfo: { id, calories: 250, grams: 110, portions: '8' } },
  ...more,
});

/**
 * The first variant is reduced: 15,290 less 15 percent is about 12,990, so the discount and both
 * prices agree. The second has no discount to show.
 */
const pizzaVariants = [
  variant(21, 'Familiar', 12_990, { menuDiscount: 15, initialPrice: 15_290 }),
  variant(22, 'Mediana con borde relleno de queso', 9990),
];

/**
 * The selected id has to be one of the variants; 21 is the family size.
 */
const pizza: MenuEntry = {
  ...pizzaOf(20, 'Pepperoni', {
    category: 'pizza',
    foodType: ['spicy'],
    loyaltyMultiplier: 2,
    description: LONG,
  }),
  variants: pizzaVariants,
  selectedVariantId: 21,
};

const side = product(23, 'Palitos de ajo');

/**
 * Two benefits for the same pizza: 10 for the family size and 25 without a size. The constant type
 * keeps 'family' from widening to string.
 */
const taken = [
  { id: 20, discount: 10, pizzaSize: 'family' as const },
  { id: 20, discount: 25 },
];

/**
 * Reads the menu from the nearest Provider, so its example has to wrap it in plainStore. The
 * garlic sticks are the one entry marked as free.
 */
const PlainItems = () =>
  useAppSelector(({ menu }) => menu.menuList).map(entry => (
    <PlainItem
      key={entry.id}
      item={entry}
      isFreeProduct={entry.id === side.id}
      benefitsByUserLevel={taken}
      onModifyMenu={() => undefined}
      onAddItemToCart={() => undefined}
    />
  ));

const plainStore = createStore([], []);
// Runs while the module loads, so the menu is there before the first render.
plainStore.dispatch(menuFetches.GET_MENU_BY_MENU_ID.success([pizza, side]));

/**
 * Covers a price along with points, points that are disabled, and an item without either setting.
 * The last takes id 24 because the ids become React keys, and 23 is in use already.
 */
const suggested = [
  { item: { ...pizza, price: 12_990, pointsSpent: 1200, isEnabled: true } },
  { item: { ...side, pointsSpent: 300, isEnabled: true }, pointsDisabled: true },
  { item: { ...side, id: 24 } },
];

// The switch for the points programme is read from the app's own store.
galleryStore.dispatch(
  settingsActions.setRemoteConfigValues({
    ...galleryStore.getState().settings.remoteConfigValues,
    showLoyalty: true,
  }),
);

/**
 * Shared by the buttons below, which spread it first and add what differs.
 */
const button = { title: 'Desde $ 9.990', onPress: () => undefined };

const Buttons = () => (
  <View style={{ gap: 10 }}>
    <ProductButton {...button} withReflex />
    <ProductButton {...button} icon="plus" />
    <ProductButton {...button} icon="stars" isOutlined />
    <ProductButton {...button} icon="lock" disabled />
    <ProductButton {...button} icon="plus" isLoading />
    <ProductButton {...button} icon="plus" isOutlined isLoading />
  </View>
);

export const examples = {
  'Price buttons': Buttons,
  'Head of a sheet': () => <ProductModalTitle title="Arma tu pizza" tags={['spicy', 'vegetarian']} />,
  'As the brand is': () => <Cards showRebranding />,
  'As it was': () => <Cards showRebranding={false} />,
  'Paid with points or money': () =>
    suggested.map(each => <SuggestedItem key={each.item.id} {...each} onAddItemToCart={() => undefined} />),
  'With versions to choose from': () => (
    <Provider store={plainStore}>
      <PlainItems />
    </Provider>
  ),
  'Without the order builder': () => (
    <View>
      {offers.slice(0, 2).map(each => (
        <OfferItem key={each.id} offer={each} />
      ))}
      <OfferCartLine line={combo} isClassic />
    </View>
  ),
};
