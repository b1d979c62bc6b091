import { INVITED_USER_ID } from '@constants/users';
import { deviceRecord } from '@platform/storage';
import { isNumber, isText, listOf, oneOf, recordOf, withFields } from '@utils/shapes';
import type { Address } from '../models/address';

const MAX_RECENT_ADDRESSES = 4;

/** The recent addresses by customer id, newest first and without duplicates. */
type RecentAddresses = Record<number, Address[]>;

const isAddress = withFields<Address>({ textAddress: isText, latitude: isNumber, longitude: isNumber });

const activeAddress = deviceRecord('@Auth:address', isAddress);
const recentAddresses = deviceRecord<RecentAddresses>('@Auth:recentAddresses', recordOf(listOf(isAddress)));
const socialLogin = deviceRecord('@Auth:socialLogin', listOf(isNumber));
const readTutorial = deviceRecord('@Auth:readTutorial', listOf(isNumber));
const legalAge = deviceRecord<Record<number, true>>('@Auth:legalAge', recordOf(oneOf([true] as const)));

const removeUserRecentAddresses = async (userKey: number) => {
  await recentAddresses.update(addresses => {
    const { [userKey]: _, ...others } = addresses ?? {};
    return others;
  });
};

/** What the device stores for each of its customers. The key of visitors is `INVITED_USER_ID`. */
export const deviceRecords = {
  setActiveAddress: activeAddress.set,
  getActiveAddress: activeAddress.get,
  removeActiveAddress: activeAddress.remove,

  /** The customers who have dismissed the pizza builder's tutorial. */
  getReadTutorial: readTutorial.get,
  setReadTutorial: async (userKey: number) => {
    await readTutorial.update(readers => [...(readers ?? []), userKey]);
  },
  removeInviteReadTutorial: async (userKey: number) => {
    await readTutorial.update(readers => (readers ?? []).filter(reader => reader !== userKey));
  },

  /** The customers who have signed in through a social provider. */
  setSocialLogin: socialLogin.set,
  getSocialLogin: socialLogin.get,

  /** Adds an address, and returns the customer's new list. */
  updateRecentAddresses: async (address: Address, userKey: number): Promise<Address[]> => {
    const changed = await recentAddresses.update(addresses => {
      const others = (addresses?.[userKey] ?? []).filter(
        ({ textAddress }) => textAddress !== address.textAddress,
      );
      return { ...addresses, [userKey]: [address, ...others].slice(0, MAX_RECENT_ADDRESSES) };
    });
    return changed[userKey] ?? [];
  },
  getRecentAddresses: recentAddresses.get,
  removeUserRecentAddresses,

  /** The customers who have confirmed that they may drink alcohol. */
  getLegalAge: legalAge.get,
  setLegalAge: async (userId: number) => {
    await legalAge.update(confirmed => ({ ...confirmed, [userId]: true }));
  },
};

/** Removes the records that must not survive a sign-out. */
export const forgetVisitor = async () => {
  await Promise.all([
    socialLogin.remove(),
    readTutorial.remove(),
    removeUserRecentAddresses(INVITED_USER_ID),
  ]);
};
