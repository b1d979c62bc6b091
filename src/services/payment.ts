import { deviceRecord } from '@platform/storage';
import { isText } from '@utils/shapes';

const isMethod = (value: unknown): value is string | null => value === null || isText(value);

/** A method, or the keeper of saved cards and a card's id. */
const storedMethod = deviceRecord('@Payment:paymentMethod', isMethod);

export const paymentService = {
  setPaymentMethod: storedMethod.set,
  getPaymentMethod: storedMethod.get,
  cleanLocalStorage: storedMethod.remove,
};
