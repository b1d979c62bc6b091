import { isIos } from '@constants/device';
import { systemAlert } from '@platform/systemAlert';
import { strings } from '@translations/app';

/** Shows the system's alert. iPhones show the message as the title. */
export const showAlert = (message: string, title = strings.ERROR()) =>
  isIos ? systemAlert(message) : systemAlert(title, message);
