import { MAX_LENGTH_EVENT_NAME } from '@constants/analytics';
import { clearDiacritics } from '@utils/texts';

/** An event's name made of routes and names of products: snake case without accents, cut to what is allowed. */
export const transformEventName = (text: string) =>
  clearDiacritics(text)
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .replace(/[^a-zA-Z\d]+/g, '_')
    .replace(/^_|_$/g, '')
    .toLowerCase()
    .slice(0, MAX_LENGTH_EVENT_NAME);
