import { keysToSnakeCase } from '@utils/keyCase';
import type * as wire from '@wire/users';
import { WHO_AM_I } from '../directory/credentials';
import { api, lookUp } from '../http/clients';
import { addOnce, removeOnce } from '../http/lostAnswers';
import type { Company } from '../models/account';
import {
  type AddressValues,
  type Credentials,
  denormalizeAddress,
  type denormalizeGuestUser,
} from './normalisers';

const unread = { answer: 'unread' } as const;

const getUserAddresses = () => api.get<wire.SavedAddress[]>('/addresses');

const getCompanies = () => api.get<wire.Company[]>('/users/companies');

/** The calls about the customer's records in the backend. Their answers aren't converted. */
export const records = {
  getUserInfo: () => api.get<wire.UserRecord>(WHO_AM_I, undefined, lookUp),

  /** Creates a guest. The guest's token comes in the answer's header "x-guest-token". */
  createGuestUser: (body: ReturnType<typeof denormalizeGuestUser>) =>
    api.post<Partial<wire.UserRecord>>('/users', body),

  subscribeToNewsletter: (choice: { newsletterSubscription?: boolean; email: string }) =>
    api.post(
      '/users/subscribe_to_newsletter',
      { subscription: { accepted: choice.newsletterSubscription, email: choice.email } },
      unread,
    ),

  /** Finds an account of the former system, or an unfinished sign-up, by its e-mail address. */
  onBoardingUser: ({ email }: Pick<Credentials, 'email'>) =>
    api.get<wire.KnownAccount | null | undefined>(
      '/legacy_users/retrieve_data',
      { email: email.toLowerCase() },
      { answer: 'optional' },
    ),

  getUserAddresses,
  createAddress: (address: AddressValues) =>
    addOnce(
      api.post<wire.SavedAddress>('/addresses', denormalizeAddress(address)),
      getUserAddresses,
      ({ kind, text_address }) => kind === address.kind && text_address === address.address,
    ),
  updateAddress: (address: AddressValues & { id: number }) =>
    api.patch<wire.SavedAddress>(`/addresses/${address.id}`, denormalizeAddress(address)),
  deleteAddress: (id: number) =>
    removeOnce(api.delete(`/addresses/${id}`, undefined, unread), getUserAddresses, id),

  getCoupons: (page = 1) => api.get<wire.UsedCouponsPage>('/users/used_coupons', { page }),

  getCompanies,
  createCompany: (company: Omit<Company, 'id'>) =>
    addOnce(
      api.post('/users/companies', { company: keysToSnakeCase(company) }, unread),
      getCompanies,
      ({ name, identification_number }) =>
        name === company.name && identification_number === company.identificationNumber,
    ),
  editCompany: ({ company, id }: { company: object; id: number }) =>
    api.patch(`/users/companies/${id}`, { company: keysToSnakeCase(company) }, unread),
  deleteCompany: (id: number) =>
    removeOnce(api.delete(`/users/companies/${id}`, undefined, unread), getCompanies, id),
};
