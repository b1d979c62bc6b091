import { z } from 'zod';
import { ingredientActions, offerTypes, sellableTypes } from './sets';

const id = z.int().positive();
const quantity = z.int().positive().max(999);
const name = z.string();
const menuable_type = z.enum(sellableTypes);

/** A change to a pizza's recipe. A `quantity` of 2 is a double portion. */
export const ingredientChange = z.strictObject({
  id,
  name: name.optional(),
  action: z.enum(ingredientActions),
  quantity: quantity.optional(),
});

export const half = z.strictObject({
  menuable_type: z.literal('PizzaVariant'),
  menuable_id: id,
  name: name.optional(),
  ingredients: z.array(ingredientChange).optional(),
});

export const side = z.strictObject({ menuable_type, menuable_id: id, name: name.optional() });

const product = {
  menuable_type,
  menuable_id: id,
  name: name.optional(),
  ingredients: z.array(ingredientChange).optional(),
  halves: z.strictObject({ left: half, right: half }).optional(),
  side: side.optional(),
};

/** A product that is bought normally, with points, or at the price of a cart rule. */
export const productLine = z.strictObject({
  ...product,
  quantity,
  with_loyalty: z.boolean().optional(),
  rule_id: id.optional(),
});

export const groupProduct = z.strictObject({ ...product, offer_group_id: id, quantity: quantity.optional() });

export const offerLine = z.strictObject({
  offer_id: id,
  offer_type: z.enum(offerTypes),
  quantity,
  name: name.optional(),
  group_products: z.array(groupProduct),
  with_loyalty: z.literal(false).optional(),
});

const person = z.strictObject({ name: z.string().min(1), email: z.email() });

const giftCardLine = z.strictObject({
  name,
  amount: z.number().positive(),
  message: z.string().optional(),
  /** The buyer. Visitors only enter their e-mail address when they order. */
  buyer: person.partial({ email: true }),
  receiver: person,
  with_loyalty: z.literal(false).optional(),
});

export type IngredientChange = z.infer<typeof ingredientChange>;
export type Half = z.infer<typeof half>;
export type SideProduct = z.infer<typeof side>;
export type ProductLine = z.infer<typeof productLine>;
export type GroupProduct = z.infer<typeof groupProduct>;
export type OfferLine = z.infer<typeof offerLine>;
export type GiftCardLine = z.infer<typeof giftCardLine>;
export type CartLine = ProductLine | OfferLine | GiftCardLine;

export const isOfferLine = (line: CartLine): line is OfferLine => 'offer_id' in line;
export const isGiftCardLine = (line: CartLine): line is GiftCardLine => 'amount' in line;

const schemaOf = (line: unknown) => {
  if (typeof line !== 'object' || line === null) return productLine;
  if ('offer_id' in line) return offerLine;
  return 'amount' in line ? giftCardLine : productLine;
};

/** Checks a line against the schema that its keys indicate, so that errors only mention this kind of line. */
export const cartLine = z.custom<CartLine>().superRefine((line: unknown, context) => {
  for (const issue of schemaOf(line).safeParse(line).error?.issues ?? []) {
    if (issue.code === 'unrecognized_keys') {
      for (const key of issue.keys) {
        context.addIssue({ code: 'custom', path: [...issue.path, key], message: 'unknown key' });
      }
    } else context.addIssue({ code: 'custom', path: issue.path, message: issue.message });
  }
});
