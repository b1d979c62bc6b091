import { CARD_TYPE } from '@constants/payments';
import type * as wire from '@wire/users';
import { api, headers } from '../http/clients';
import { polling } from '../http/polling';
import type { ApiResponse } from '../http/response';

interface Job {
  token: string;
}

/** What the customer has typed; the expiry is year and month, "2712". */
export interface CardForm {
  cardNumber?: string;
  expiryDate?: string;
}

type Inscription = wire.CardInscription | wire.SavedCard;

/** The bank may take its time. */
const INSCRIPTION_TIMEOUT = 120_000;

const readJob = <Result>(job: Job | undefined) =>
  api.get<Result>('/users_job', undefined, { headers: { [headers.JOB_AUTH]: job?.token ?? '' } });

const inscribe = (path: string, body: object) =>
  polling.poll<Job, Inscription>(api.post<Job>(path, body), readJob, undefined, INSCRIPTION_TIMEOUT, false);

const removeAt = (provider: string) => (id: number) => api.delete<unknown>(`/users/cards/${provider}/${id}`);

/** A deletion that is still under way at the end of the waiting time hasn't succeeded. */
const removeByJob = async (id: number): Promise<ApiResponse> => {
  const response = await polling.poll(api.delete<Job>(`/users/cards/oneclick/${id}`), readJob);
  return response.status === 204 ? { ...response, ok: false } : response;
};

/** How each keeper of cards deletes one and takes a new one. */
const providers = {
  oneclick: {
    deleteCard: removeByJob,
    createCardInscription: () => inscribe('/users/cards/oneclick/init_inscription', {}),
  },
  powertranz: {
    deleteCard: removeAt('powertranz'),
    createCardInscription: ({ cardNumber, expiryDate }: CardForm = {}) =>
      inscribe('/users/cards/powertranz', { card: { card_number: cardNumber, expiry_date: expiryDate } }),
  },
  ingenico: {
    deleteCard: removeAt('ingenico'),
    /** Here a card is only saved by paying with it. */
    createCardInscription: async () => ({ ok: false }),
  },
};

interface CardCalls {
  deleteCard: (id: number) => Promise<ApiResponse>;
  /** Oneclick answers with the bank's page, PowerTranz with the new card. */
  createCardInscription: (card?: CardForm) => Promise<ApiResponse<Inscription | Job>>;
}

const { deleteCard, createCardInscription }: CardCalls = providers[CARD_TYPE];

export const cards = {
  getCards: () => api.get<wire.SavedCard[]>('/users/cards'),
  deleteCard,
  createCardInscription,
};
