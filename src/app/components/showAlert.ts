import { isIos } from '@constants/device';
import { systemAlert } from '@platform/systemAlert';
import { strings } from '@translations/app';

/** The system's alert. iPhones show the message in the title's place. */
export const showAlert = (message: string, title = strings.ERROR()) =>
  isIos ? systemAlert(message) : systemAlert(title, message);
