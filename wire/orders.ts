import { z } from 'zod';
import {
  groupProduct,
  half,
  type IngredientChange,
  ingredientChange,
  offerLine,
  productLine,
  type SideProduct,
  side,
} from './cartLines';
import { latitude, longitude } from './coordinates';
import type { Picture } from './pictures';
import type { AppliedTax } from './pricedCarts';
import {
  type Crust,
  type DispatchMethod,
  dispatchMethods,
  type OfferType,
  type ProductCategory,
  type SellableType,
  type Size,
} from './sets';

export const orderStatuses = [
  'creation_scheduled',
  'created',
  'approved',
  'cooking',
  'kitchen_delay',
  'prepared',
  'in_transit',
  'ready',
  'dispatch_car',
  'fulfilled',
  'for_later',
  'pending_online_payment',
  'payment_failed',
  'canceled',
  'failed',
] as const;

export const paymentStatuses = [
  'created',
  'completed',
  'cancelled',
  'failed',
  'reversed',
  'unauthorized',
  'secure_validation',
] as const;

/** The reasons for which a bank refuses a payment. */
export const externalErrors = [
  'authorization_declined',
  'card_expired',
  'insufficient_funds',
  'retain_card',
  'invalid_card_number',
  'retricted_card',
  'authentication_failed',
  'generic_error',
] as const;

export type OrderStatus = (typeof orderStatuses)[number];
export type PaymentStatus = (typeof paymentStatuses)[number];
export type ExternalError = (typeof externalErrors)[number];

/**
 * How an order is paid. Orders start with one of the first three values. The others replace "online" once the payment
 * has started.
 */
export type OrderPaymentMethod =
  | 'cash'
  | 'card'
  | 'online'
  | 'ingenico_payment'
  | 'webpay_payment'
  | 'sodexo_payment'
  | 'oneclick'
  | 'powertranz'
  | 'fpay'
  | 'paypal'
  | 'bizum'
  | 'applePay';

/**
 * A priced line as the app stores it. Unknown fields are ignored, except those with capital letters, which may be
 * misspelt names of known fields.
 */
const passedOn = <S extends z.ZodType>(schema: S) =>
  z
    .unknown()
    .superRefine((line, context) => {
      for (const key of Object.keys(Object(line)).filter(name => /[A-Z]/.test(name))) {
        context.addIssue({ code: 'custom', path: [key], message: 'unknown key' });
      }
    })
    .pipe(schema);

const changes = z.array(passedOn(z.object(ingredientChange.shape))).optional();
const passedHalf = passedOn(z.object({ ...half.shape, ingredients: changes }));

const product = {
  ingredients: changes,
  halves: z.object({ left: passedHalf, right: passedHalf }).optional(),
  side: passedOn(z.object(side.shape)).optional(),
};

const appliedRule = z.array(z.object({ type: z.string(), id: z.int() })).optional();

/** A product with the price of a cart rule lists the rule among its promotions. */
const orderedProduct = passedOn(
  z
    .object({
      ...productLine.shape,
      ...product,
      rule_id: productLine.shape.rule_id.nullable(),
      applied_promos: appliedRule,
    })
    .transform(({ applied_promos = [], rule_id, ...line }) => ({
      ...line,
      rule_id: rule_id ?? applied_promos.find(({ type }) => type === 'Rule')?.id,
    })),
);

const orderedOffer = passedOn(
  z.object({
    ...offerLine.shape,
    group_products: z.array(passedOn(z.object({ ...groupProduct.shape, ...product }))),
  }),
);

const orderedGiftCard = z.strictObject({
  name: z.string(),
  price: z.number(),
  amount: z.number().positive(),
  buyer_name: z.string().min(1),
  buyer_email: z.email(),
  receiver_name: z.string().min(1),
  receiver_email: z.email(),
  message: z.string().optional(),
});

const text = z.string().nullish();

export const newOrder = z.strictObject({
  order: z.strictObject({
    user_phone: z.string(),
    user_email: z.email(),
    user_name: z.string(),
    user_address: text,
    dispatch_method: z.enum(dispatchMethods),
    dispatch_note: text,
    apartment_details: text,
    delivery_latitude: latitude.nullish(),
    delivery_longitude: longitude.nullish(),
    store_id: z.int(),
    hotspot_id: z.int().nullish(),
    payment_method: z.enum(['cash', 'card', 'online']),
    /** The tip; false if the order can't have one. */
    tip: z.union([z.number().nonnegative(), z.literal(false)]),
    company_id: z.int().optional(),
    items_attributes: z.array(orderedProduct),
    offer_items_attributes: z.array(orderedOffer),
    gift_card_items_attributes: z.array(orderedGiftCard),
    coupon: z.strictObject({ code: z.string() }).optional(),
    gift_card_code: z.string().optional(),
    accept_poll: z.boolean().optional(),
    privacy_policies: z.boolean().optional(),
  }),
  /** The start of a half-hour slot, in the store's local time. */
  requested_time: z
    .string()
    .regex(/^\d{4}-\d\d-\d\dT([01]\d|2[0-3]):(00|30)([+-]\d\d:\d\d|Z)$/, 'expected the start of a half-hour')
    .optional(),
});

export type NewOrder = z.infer<typeof newOrder>;

export const orderPage = z.strictObject({ page: z.coerce.number().int().positive().default(1) });

interface OrderedHalf {
  menuable_type: 'PizzaVariant';
  menuable_id: number;
  name?: string;
  ingredients?: IngredientChange[];
}

interface Dressed {
  ingredients?: IngredientChange[];
  halves?: { left: OrderedHalf; right: OrderedHalf };
  side?: SideProduct;
}

interface OrderedProduct extends Dressed {
  menuable_type: SellableType;
  menuable_id: number;
  product_menuable_id: number;
  name: string;
  variant_name?: string;
  category: ProductCategory;
  size?: Size;
  crust?: Crust;
}

/** The pictures in orders have fewer fields than those in the menu. */
type OrderPicture = Pick<Picture, 'id' | 'url'> & Partial<Picture>;

export interface OrderItem extends OrderedProduct {
  id: number;
  quantity: number;
  /** The price of all units. */
  price: number;
  points_spent: number;
  pictures?: OrderPicture[];
}

export interface OrderOfferItem {
  id: number;
  offer_id: number;
  offer_type: OfferType;
  name: string;
  description: string;
  quantity: number;
  price: number;
  pictures?: OrderPicture[];
  group_products: (OrderedProduct & { offer_group_id: number })[];
}

export interface OrderGiftCardItem {
  id: number;
  name: string;
  amount: number;
  price: number;
  message?: string;
  receiver: { name: string; email: string };
}

export interface OrderRecord {
  id: number;
  status: OrderStatus;
  payment_status: PaymentStatus;
  external_error: ExternalError | null;
  payment_method: OrderPaymentMethod;
  dispatch_method: DispatchMethod;
  created_at: string;
  requested_time: string | null;
  /** Whether the order was scheduled. This remains true while it is prepared. */
  for_later: boolean;
  store_id: number;
  store_name: string;
  hotspot_id: number | null;
  user_id: string;
  user_name: string;
  user_phone: string;
  user_email: string;
  user_address: string | null;
  dispatch_note: string | null;
  delivery_latitude: number | null;
  delivery_longitude: number | null;
  /** The total without the tip. */
  total_price: number;
  total_price_currency: string;
  tip: number | null;
  delivery: number;
  taxes: AppliedTax[] | null;
  points_spent: number;
  points_gained: number;
  platform: 'app';
  last_retry: string | null;
  coupon: {
    code: string;
    kind: 'percentage' | 'amount';
    value: number;
    category: boolean;
    discount: string;
  } | null;
  /** The gift card, and the amount that it paid. */
  gift_card: { code: string; amount: number } | null;
  /** The courier's position, and the number of customers who are served before this one. */
  tracking_info: { queue_size: number; latitude: number | string; longitude: number | string } | null;
  items: OrderItem[];
  offer_items: OrderOfferItem[];
  gift_card_items: OrderGiftCardItem[];
}

export interface OrdersPage {
  page: OrderRecord[];
  next_page: number | null;
}
