import { deviceRecord } from '@platform/storage';
import { isText } from '@utils/shapes';

const isMethod = (value: unknown): value is string | null => value === null || isText(value);

/** The key of the method that was chosen last. For a saved card it consists of the gateway's name and the card's id. */
const storedMethod = deviceRecord('@Payment:paymentMethod', isMethod);

export const paymentService = {
  setPaymentMethod: storedMethod.set,
  getPaymentMethod: storedMethod.get,
  cleanLocalStorage: storedMethod.remove,
};
