import { build } from '@platform/build';

/** The hosts whose links may open the apps of banks and wallets. */
const hosts = build.BANK_LINK_HOSTS.split(',').filter(Boolean);

export const isBankLink = (address: string) => {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === 'https:' && hosts.includes(hostname);
  } catch {
    return false;
  }
};
