import { MAX_LENGTH_EVENT_NAME } from '@constants/analytics';
import { clearDiacritics } from '@utils/texts';

/** Converts route and product names to an event's name: snake case without accents, limited to the allowed length. */
export const transformEventName = (text: string) =>
  clearDiacritics(text)
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .replace(/[^a-zA-Z\d]+/g, '_')
    .replace(/^_|_$/g, '')
    .toLowerCase()
    .slice(0, MAX_LENGTH_EVENT_NAME);
