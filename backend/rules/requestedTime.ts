/**
 * Returns the time for which an order is scheduled. It is the store's local time, and so is this machine's. The phone's
 * time zone at the end of the text is therefore ignored.
 */
export const localTime = (requested: string) => new Date(requested.slice(0, 'YYYY-MM-DDTHH:mm'.length));
