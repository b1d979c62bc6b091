import { deviceRecord } from '@platform/storage';

/** A method, or the keeper of saved cards and a card's id. */
const storedMethod = deviceRecord<string | null>('@Payment:paymentMethod');

export const paymentService = {
  setPaymentMethod: storedMethod.set,
  cleanLocalStorage: storedMethod.remove,
};
