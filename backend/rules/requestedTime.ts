/**
 * When an order is wanted. The store's clock is the machine's, so the written hour counts, whatever offset
 * from universal time the phone has put behind it.
 */
export const localTime = (requested: string) => new Date(requested.slice(0, 'YYYY-MM-DDTHH:mm'.length));
