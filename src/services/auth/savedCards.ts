import { CARD_TYPE } from '@constants/payments';
import type * as wire from '@wire/users';
import { api, headers } from '../http/clients';
import { removeOnce } from '../http/lostAnswers';
import { answerOf, polling } from '../http/polling';
import { type ApiResponse, withBody } from '../http/response';

interface Job {
  token: string;
}

/** The card's data as the customer types them. The expiry date is year and month, such as "2712". */
export interface CardForm {
  cardNumber?: string;
  expiryDate?: string;
}

export type Inscription = wire.CardInscription | wire.SavedCard;

/** The bank may answer slowly, so this is longer than usual, in milliseconds. */
const INSCRIPTION_TIMEOUT = 120_000;

const readJob = <Result>({ token }: Job) =>
  api.get<Result | undefined>('/users_job', undefined, {
    headers: { [headers.JOB_AUTH]: token },
    answer: 'optional',
  });

const inscribe = async (path: string, body: object) => {
  const job = await polling.poll({
    start: api.post<Job>(path, body),
    readStatus: readJob<Inscription>,
    timeout: INSCRIPTION_TIMEOUT,
  });
  return withBody(answerOf(job));
};

const removeAt = (provider: string) => (id: number) =>
  api.delete(`/users/cards/${provider}/${id}`, undefined, { answer: 'unread' });

const removeByJob = async (id: number) =>
  answerOf(
    await polling.poll({
      start: api.delete<Job>(`/users/cards/oneclick/${id}`),
      readStatus: readJob<unknown>,
    }),
  );

interface CardCalls {
  deleteCard: (id: number) => Promise<ApiResponse>;
  /** Starts to save a card. Oneclick answers with the bank's page, PowerTranz with the new card. */
  createCardInscription: (card?: CardForm) => Promise<ApiResponse<Inscription>>;
}

/** How each gateway saves and deletes cards. */
const providers: Record<typeof CARD_TYPE, CardCalls> = {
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
    /** Ingenico saves a card only when it pays. */
    createCardInscription: async () => ({ ok: false, problem: 'CANCEL_ERROR' }),
  },
};

const { deleteCard, createCardInscription } = providers[CARD_TYPE];

const getCards = () => api.get<wire.SavedCard[]>('/users/cards');

export const savedCards = {
  getCards,
  deleteCard: (id: number) => removeOnce(deleteCard(id), getCards, id),
  createCardInscription,
};
