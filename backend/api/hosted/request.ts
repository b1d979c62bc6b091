import { z } from 'zod';
import { providers } from '../../state/directory';

const APP_LINK = 'crustova://social';
const ownComputer = /^(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2)$/;

/** Whether an address belongs to the app or to the browser build on this computer. Nobody else may receive codes. */
function isOwnAddress(address: string) {
  if (address === APP_LINK) return true;
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return /^https?:$/.test(protocol) && ownComputer.test(hostname);
}

export const ownAddress = z.string().refine(isOwnAddress, 'not an address of the app');

/** The parameters with which the app opens the sign-in page. */
export const signInRequest = z.object({
  identity_provider: z.enum(providers),
  response_type: z.literal('code'),
  client_id: z.string(),
  redirect_uri: ownAddress,
  scope: z.string(),
  state: z.string().min(1),
  code_challenge: z.string().min(43),
  code_challenge_method: z.literal('S256'),
});

export type SignInRequest = z.infer<typeof signInRequest>;
