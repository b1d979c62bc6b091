import type { World } from '../core/world';
import type { Account, CodePurpose } from './directory';

/** An e-mail or text message that would have gone out: a code, a gift card. */
export interface Mail {
  time: string;
  to: string;
  subject: string;
  text: string;
  /** What the receiver types into the app. */
  code?: string;
}

export const createMail = (): Mail[] => [];

/** The same for everybody, so that nobody has to look it up. */
export const MAILED_CODE = '123456';

const subjects: Record<CodePurpose, string> = {
  sign_up: 'Confirma tu cuenta',
  password: 'Cambia tu contraseña',
  phone: 'Confirma tu teléfono',
};

/** A new code; wrong tries before it are forgotten. */
export function sendCode(world: World, account: Account, purpose: CodePurpose, to: string, now: Date) {
  account.codes[purpose] = 0;
  world.mail.push({
    time: now.toISOString(),
    to,
    subject: subjects[purpose],
    text: `${account.name}, tu código es ${MAILED_CODE}.`,
    code: MAILED_CODE,
  });
}
