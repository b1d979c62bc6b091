/*
 * Assembles the settings that a country's backend reports. Values that exist only for this purpose
 * are in `own`, those that pricing shares come from `countryFacts`, and the remaining ones are the
 * same everywhere or depend only on the language. `settingsOf` flattens them into the field names
 * of the wire format.
 */
import type { Country } from '../../wire/sets';
import type { Settings } from '../../wire/settings';
import { countryFacts } from './countries';

const currentVersion = '5.9.0';

/**
 * The tuple type guarantees that there is a first gift card and that it alone has two amounts.
 * orders for a gift card rely on this, since orderedLines.ts reads the first entry.
 */
interface OwnSettings {
  minimumWithPoints: number;
  /** The values of the gift cards. The first one costs less than its value. */
  giftCards: readonly [{ pay: number; get: number }, ...number[]];
  /** Names of sizes and crusts that replace the app's own ones. */
  labels?: Record<string, string>;
}

/**
 * Amounts are in the country's own currency, which is why Chile has 10000 where Panama has 10.
 * Countries without `labels` keep the app's names.
 */
const own: Record<Country, OwnSettings> = {
  cl: {
    minimumWithPoints: 10000,
    giftCards: [{ pay: 15000, get: 20000 }, 30000, 40000, 50000],
    labels: { extra_large: 'Gigante', thin: 'Delgada' },
  },
  cr: {
    minimumWithPoints: 6500,
    giftCards: [{ pay: 12000, get: 15000 }, 20000, 30000, 40000],
    labels: { extra_large: 'Gigante' },
  },
  pa: { minimumWithPoints: 10, giftCards: [{ pay: 15, get: 20 }, 30, 40, 50] },
  gt: {
    minimumWithPoints: 75,
    giftCards: [{ pay: 120, get: 150 }, 200, 300, 400],
    labels: { extra_large: 'Gigante' },
  },
  es: { minimumWithPoints: 12, giftCards: [{ pay: 20, get: 25 }, 35, 50, 75], labels: { thin: 'Fina' } },
  pt: { minimumWithPoints: 12, giftCards: [{ pay: 20, get: 25 }, 35, 50, 75], labels: { thin: 'Fina' } },
};

/**
 * Splits each size's pair of extra prices into a normal field, from index 0, and a premium one,
 * from index 1. The gift cards keep their order, and the discounted one has its amounts as texts
 * while the others stay numbers. In Panama the first becomes '15' and '20', and the next is 30 for
 * both. Readers must therefore convert an amount before calculating with it.
 */
export function settingsOf(country: Country): Settings {
  const { minimumWithPoints, giftCards, labels } = own[country];
  const { extras, freeDeliveryFrom, deliveryMinimum, pointsFactor } = countryFacts[country];
  return {
    check_update: currentVersion,
    app_url: 'https://www.crustova.example/app',
    show_app_free_pizza_coupon_modal: false,
    percentage_discount_per_invitation: 20,
    max_alcohol_items: 6,
    opening_alcohol_time: '10:00',
    closing_alcohol_time: '23:00',
    minimum_value_for_free_delivery: freeDeliveryFrom,
    minimum_ingredients_for_byop_pizza: 1,
    maximum_ingredients_for_byop_pizza: 8,
    ingredient_personal_price: extras.personal[0],
    ingredient_personal_premium_price: extras.personal[1],
    ingredient_individual_price: extras.individual[0],
    ingredient_individual_premium_price: extras.individual[1],
    ingredient_regular_price: extras.regular[0],
    ingredient_regular_premium_price: extras.regular[1],
    ingredient_medium_price: extras.medium[0],
    ingredient_medium_premium_price: extras.medium[1],
    ingredient_family_price: extras.family[0],
    ingredient_family_premium_price: extras.family[1],
    ingredient_extra_large_price: extras.extra_large[0],
    ingredient_extra_large_premium_price: extras.extra_large[1],
    pizza_variants_translator: labels,
    gift_cards_active: true,
    gift_cards_discount_title: country === 'pt' ? 'Paga menos!' : '¡Paga menos!',
    gift_cards_expiration_months: 6,
    gift_cards_amounts: giftCards.map(amount =>
      typeof amount === 'number'
        ? { selling_price: amount, showing_price: amount }
        : { selling_price: String(amount.pay), showing_price: String(amount.get) },
    ),
    points_convert_factor: pointsFactor,
    max_hours_order_delay: 48,
    min_price_for_delivery: deliveryMinimum,
    min_price_with_points: minimumWithPoints,
  };
}
