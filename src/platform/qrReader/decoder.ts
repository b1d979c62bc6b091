/** Phones can read codes without a decoder. */
export const prepareDecoder = async () => undefined;
