import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/help';

export type HelpCategory = CamelCased<wire.HelpCategory>;
export type HelpSection = CamelCased<wire.HelpSection>;
/** Its body is plain text. */
export type HelpArticle = CamelCased<wire.HelpArticle>;
export type HelpSearchResult = CamelCased<wire.HelpSearchResult>;

/** A picture that the help desk has got, for a request that is still to be sent. */
export interface Attachment {
  token: string;
  name: string;
}
