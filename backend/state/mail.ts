import type { World } from '../core/world';
import { messagesOf } from '../data/messages';
import type { Account, CodePurpose } from './directory';

/** An e-mail or text message that would have been sent, with a code or a gift card. */
export interface Mail {
  time: string;
  to: string;
  subject: string;
  text: string;
  /** The code that the receiver types into the app. */
  code?: string;
}

export const createMail = (): Mail[] => [];

/** Every code is the same, so that nobody has to look it up. */
export const MAILED_CODE = '123456';

/** A new code; wrong tries before it are forgotten. */
export function sendCode(world: World, account: Account, purpose: CodePurpose, to: string, now: Date) {
  account.codes[purpose] = 0;
  const { codes, yourCode } = messagesOf(world.country);
  world.mail.push({
    time: now.toISOString(),
    to,
    subject: codes[purpose],
    text: `${account.name}, ${yourCode} ${MAILED_CODE}.`,
    code: MAILED_CODE,
  });
}
