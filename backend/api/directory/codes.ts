/*
 * Sends confirmation codes and checks them when they come back. Both functions work per account
 * and purpose, so a code for one purpose can't be used for another. The entry in account.codes is
 * the number of wrong tries, and no entry means that there is no code to redeem.
 */
import type { World } from '../../core/world';
import type { Account, CodePurpose } from '../../state/directory';
import { MAILED_CODE, sendCode } from '../../state/mail';
import { fail } from './failure';

const ALLOWED_TRIES = 5;

/** Masks an e-mail address as "a***@m***", which its owner still recognises. */
const masked = (email: string) => email.replace(/^(.)[^@]*@(.).*$/, '$1***@$2***');

export function deliverCode(world: World, account: Account, purpose: CodePurpose, now: Date) {
  if (purpose !== 'phone') {
    sendCode(world, account, purpose, account.email, now);
    const Destination = masked(account.email);
    return { CodeDeliveryDetails: { AttributeName: 'email', DeliveryMedium: 'EMAIL', Destination } };
  }
  // The phone number belongs to the user record, which is linked to the account by external_id. A
  // missing user and a missing number are refused alike, before anything is sent.
  const phone = world.people.users.find(user => user.external_id === account.id)?.phone;
  if (!phone) return fail('InvalidParameterException', 'User has no phone number');
  sendCode(world, account, purpose, phone, now);
  // Shows only the last four digits: a number ending in 5678 becomes "+*******5678", whatever its
  // length.
  const Destination = `+*******${phone.slice(-4)}`;
  return { CodeDeliveryDetails: { AttributeName: 'phone_number', DeliveryMedium: 'SMS', Destination } };
}

/** Checks a code, which works only once. After too many wrong ones in a row, the customer needs a new code. */
export function redeemCode(account: Account, purpose: CodePurpose, code: string) {
  const wrong = account.codes[purpose];
  if (wrong !== undefined && wrong <= ALLOWED_TRIES && code === MAILED_CODE) {
    // Without its entry, the same code is a mismatch the next time.
    delete account.codes[purpose];
    return;
  }
  // Wrong tries are counted only while there is a code. Otherwise a guess would create an entry
  // and thereby something to redeem.
  if (wrong !== undefined) account.codes[purpose] = wrong + 1;
  if (wrong !== undefined && wrong >= ALLOWED_TRIES) {
    fail('LimitExceededException', 'Attempt limit exceeded, please try after some time.');
  }
  fail('CodeMismatchException', 'Invalid verification code provided, please try again.');
}
