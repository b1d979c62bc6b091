import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/help';

export type HelpCategory = CamelCased<wire.HelpCategory>;
export type HelpSection = CamelCased<wire.HelpSection>;
/** An article of the help centre. Its body is plain text. */
export type HelpArticle = CamelCased<wire.HelpArticle>;
export type HelpSearchResult = CamelCased<wire.HelpSearchResult>;

/** A picture that was uploaded to the help desk, for a message that isn't sent yet. */
export interface Attachment {
  token: string;
  name: string;
}
