/*
 * Checks that the menu, the offers and the ingredients agree with each other, since the app
 * combines them. The first group of tests runs for each country and compares whole lists, so it
 * holds whatever the menu contains. The single tests after it look at chosen products and stores
 * by their ids. The last one changes the data through the control page and reads the offers again.
 */
import type { MenuEntry, MenuIngredient, OfferDetail, Promotion } from '../../wire/catalogue';
import { type Country, countries } from '../../wire/sets';
import { countryFacts } from '../data/countries';
import { doughs } from '../data/structure/doughs';
import { startBackend } from '../test/client';

const { backend, call } = startBackend();

/**
 * Checks the status before returning, so a refusal fails here and not later as a puzzling
 * difference in the body. The type is taken on trust and isn't checked at run time.
 */
async function read<Answer>(path: string, country: Country = 'cl') {
  const { status, body } = await call('GET', path, undefined, { country });
  expect(status).toBe(200);
  return body as Answer;
}

const menuOf = (country?: Country, store = 7) =>
  read<MenuEntry[]>(`/prices?store_id=${store}&dispatch_method=in_store`, country);

/**
 * The type is part of the name, because an id alone needn't be unique across types.
 */
const nameOf = ({ menuable_type, menuable_id }: { menuable_type: string; menuable_id: number }) =>
  `${menuable_type} ${menuable_id}`;

/** Lists what the app can add to a cart. Only in Chile does it use the options of sides. */
const soldIn = (entries: MenuEntry[], country: Country) =>
  new Set(
    entries.flatMap(entry => {
      // A side's variants count only in Chile. Elsewhere an offer or order that refers to one
      // would be reported as not sold.
      const hasOptions = country === 'cl' || entry.menuable.category !== 'side';
      return [entry, ...((hasOptions && entry.variants) || [])].map(nameOf);
    }),
  );

describe.each(countries)('the menu of %s', country => {
  test('offers every pizza in the usual dough', async () => {
    const { size } = doughs[countryFacts[country].usualDough];
    const crust = countryFacts[country].plainCrust;
    const pizzas = (await menuOf(country)).filter(({ menuable_type }) => menuable_type === 'Pizza');
    // Without this the loop below would pass on an empty menu.
    expect(pizzas.length).toBeGreaterThan(5);
    for (const { variants = [], menuable } of pizzas) {
      // The name stands on both sides so that a failure shows which pizza it is about.
      expect([menuable.name, variants.map(one => one.menuable)]).toEqual([
        menuable.name,
        expect.arrayContaining([expect.objectContaining({ size, crust, hidden: false })]),
      ]);
      // Size belongs to the variants, and the pizza itself must not have one.
      expect(menuable).not.toHaveProperty('size');
    }
  });

  // A customer picks the size before the halves, so the two special pizzas must offer neither more
  // nor fewer doughs than the pizzas that can be halved.
  test('has halves in every size and crust that its pizzas come in', async () => {
    const pizzas = (await menuOf(country)).filter(({ menuable_type }) => menuable_type === 'Pizza');
    const doughsIn = (entries: MenuEntry[]) =>
      new Set(
        entries.flatMap(({ variants = [] }) =>
          variants.map(({ menuable: { size, crust } }) => `${size} ${crust}`),
        ),
      );
    const whole = pizzas.filter(({ menuable }) => !menuable.unavailable_for_halves);
    for (const category of ['byop', 'by_halves']) {
      // There must be exactly one pizza of each special category. If it is missing, `only` is
      // undefined and the comparison below fails.
      const [only, ...others] = pizzas.filter(({ menuable }) => menuable.category === category);
      expect(others).toEqual([]);
      expect(only && doughsIn([only])).toEqual(doughsIn(whole));
    }
  });

  test('contains all products of its offers, and each offer can be opened', async () => {
    const sold = soldIn(await menuOf(country), country);
    const offers = await read<Promotion[]>(
      '/offers/promotions?store_id=7&dispatch_method=kz_delivery',
      country,
    );
    for (const { id } of offers) {
      const { groups } = await read<OfferDetail>(
        `/offers/${id}?store_id=7&dispatch_method=kz_delivery`,
        country,
      );
      const choices = groups.flatMap(({ product_offer_groups }) => product_offer_groups);
      // Comparing with an empty list, instead of counting, makes a failure print the missing
      // choices.
      expect(choices.filter(choice => !sold.has(nameOf(choice)))).toEqual([]);
    }
  });

  test('still contains the products of past orders, except the pizza that was removed', async () => {
    const sold = soldIn(await menuOf(country), country);
    const { world } = backend.scene(country);
    // Products inside an offer count as well, so they are put in one list with the lines ordered
    // on their own.
    const lines = world.orders.list.flatMap(({ items, offer_items }) => [
      ...items,
      ...offer_items.flatMap(({ group_products }) => group_products),
    ]);
    const gone = lines.filter(line => !sold.has(nameOf(line)));
    // This demands that the removed pizza appears exactly once: a second missing product would
    // fail, and so would finding 9903 on the menu.
    expect(gone.map(({ menuable_id }) => menuable_id)).toEqual([9903]);

    // The sides are also priced as a new cart, which shows that their ids can be ordered again and
    // not just found.
    const sides = lines.filter(({ category }) => category === 'side');
    const items = sides.map(({ menuable_type, menuable_id }) => ({
      menuable_type,
      menuable_id,
      quantity: 1,
    }));
    const shopping_cart = { store_id: 7, dispatch_method: 'in_store', items };
    const body = { with_loyalties: false, shopping_cart };
    expect(await call('POST', '/shopping_carts/prices', body, { country })).toMatchObject({ status: 200 });
  });

  test('has one normal choice of each pizza option', async () => {
    const ingredients = await read<MenuIngredient[]>('/ingredients?store_id=7', country);
    const normal = ingredients.filter(({ base }) => base).map(({ category }) => category);
    // The exact list also rules out a second normal choice within a category.
    expect(normal).toEqual(['base_sauce', 'extra_sauce', 'base_cheese']);
  });
});

test('a step shows one of its products, and only steps for drinks have no picture', async () => {
  const { groups } = await read<OfferDetail>('/offers/36?store_id=7&dispatch_method=kz_delivery');
  // Takes the key of the first picture and cuts off `-icon`, so it can be compared with a
  // product's key. A step without pictures gives undefined.
  const shown = groups.map(({ pictures }) => pictures?.[0]?.key.replace('-icon', ''));
  expect(shown.slice(0, 4)).toEqual(['pepperoni', 'garden', 'bbq-chicken', 'wings']);
  // Collects the positions of the steps without a picture. They count from zero, so 6 and 7 are
  // the seventh and eighth steps.
  expect(shown.flatMap((key, index) => (key ? [] : index))).toEqual([6, 7]);
});

test('sides only list their sauces in countries where the app reads them', async () => {
  const wingsIn = async (country: Country) =>
    (await menuOf(country)).find(({ menuable_id }) => menuable_id === 22);
  // A sauce has an id of its own and a different `menuable_id`, such as 5022 and 25, and the two
  // must not be mixed up.
  expect((await wingsIn('cl'))?.variants).toMatchObject([
    { id: 5022, menuable_id: 25, price: 4990 },
    { id: 5023, menuable_id: 26, price: 4990 },
    { id: 5024, menuable_id: 27, price: 4990 },
  ]);
  // The property has to be absent. An empty list would fail as well.
  expect(await wingsIn('es')).not.toHaveProperty('variants');
});

test('a store leaves out what it lacks, and the offers that need it', async () => {
  const offerIds = async (store: number, method: string) =>
    (await read<Promotion[]>(`/offers/promotions?store_id=${store}&dispatch_method=${method}`)).map(
      ({ id }) => id,
    );
  // Store 13 lacks product 14, and offer 30 disappears there although store 7 has it.
  expect((await menuOf('cl', 13)).map(({ menuable_id }) => menuable_id)).not.toContain(14);
  expect(await offerIds(7, 'in_store')).toContain(30);
  expect(await offerIds(13, 'in_store')).not.toContain(30);
  // The way of delivery matters too: in the same store, 107 is offered for delivery but not for
  // orders in the store.
  expect(await offerIds(7, 'kz_delivery')).toContain(107);
  expect(await offerIds(7, 'in_store')).not.toContain(107);
  expect(await offerIds(7, 'kz_delivery')).not.toContain(108);
});

test('a product that the control page removes from the menu disappears from offers as well', async () => {
  // The change is made to the variant and not to the offer, so this shows that the offer's choices
  // follow the menu.
  await call('PATCH', '//control/data/variants/1203?country=gt', { available: false });
  const { groups } = await read<OfferDetail>('/offers/30?store_id=7&dispatch_method=kz_delivery', 'gt');
  const left = groups[0]?.product_offer_groups.map(({ menuable_id }) => menuable_id);
  // Another pizza must remain, or an emptied group would pass the check below.
  expect(left).toContain(1403);
  expect(left).not.toContain(1203);

  await call('PATCH', '//control/data/offers/30?country=gt', { available: false });
  // The group is left empty because the refusal concerns the offer itself. It names the offer's id
  // 30 as `menuable_id`.
  const items = [{ offer_id: 30, offer_type: 'Combo', quantity: 1, group_products: [] }];
  const shopping_cart = { store_id: 7, dispatch_method: 'kz_delivery', items };
  const body = { with_loyalties: false, shopping_cart };
  expect((await call('POST', '/shopping_carts/prices', body, { country: 'gt' })).body).toMatchObject({
    code: 1011,
    message: { items: [{ menuable_id: 30 }] },
  });
});
