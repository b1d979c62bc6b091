/** Whether the value has fields of its own to read: lists, dates and files don't count. */
export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  Object.prototype.toString.call(value) === '[object Object]';

const entriesOf = <Item extends object>(record: Item) =>
  Object.entries(record) as [keyof Item & string, Item[keyof Item]][];

/** Only the named fields, in the record's own order. */
export const filterByProp = <Item extends object, Key extends keyof Item>(
  record: Item,
  keys: readonly Key[],
): Pick<Item, Key> =>
  Object.fromEntries(entriesOf(record).filter(([key]) => keys.some(kept => kept === key))) as Pick<Item, Key>;
