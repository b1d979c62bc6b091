/** Phones read codes by themselves. */
export const prepareDecoder = async () => undefined;
