import type { ExternalError } from '@wire/orders';
import type { PaymentResult } from '@wire/payments';
import { getResponseError } from '../apiErrors';
import { answerOf, polling } from '../http/polling';
import { type ApiResponse, isAnswered } from '../http/response';
import { readOrdersJob } from '../orders';

export interface PaymentToStart {
  orderId: number;
  /** The payment method's key, without the id of a saved card. */
  method: string;
  /** The id of the saved card that pays; empty for any other method. */
  cardId: string;
  /** Card data that the customer types for this payment only. */
  cardNumber?: string;
  cvc?: string;
  /** Whether the new card is saved after the payment. */
  savesCard: boolean;
}

export type PageSource = { uri: string } | { html: string };

/** What is known about a payment that may already have succeeded. */
export interface PaymentNews {
  /** The gateway's status, if it has reported one. */
  status?: string;
  /** Whether the gateway has finished: an order that isn't paid by now never will be. */
  isOver?: boolean;
  /**
   * Whether the gateway's page reports an error. Only the order's record shows whether the payment succeeded all the
   * same.
   */
  hasFailed?: boolean;
  /**
   * Whether the payment needs no page, as with a saved card. If the bank asks for a page that can't be shown, the
   * payment fails.
   */
  isWithoutPage?: boolean;
}

/**
 * What follows once a payment was started: a page, the wallet's app, waiting for the result, or nothing because the
 * start failed.
 */
export type PaymentStep =
  | { next: 'page'; source: PageSource }
  | { next: 'wallet'; url: string }
  | ({ next: 'outcome' } & PaymentNews)
  | { next: 'nothing'; reason?: ExternalError };

export type StartPayment = (payment: PaymentToStart) => Promise<PaymentStep>;

export const pathOf = ({ orderId }: PaymentToStart, method: string) =>
  `/orders/${orderId}/payments/${method}`;

export const page = (source: PageSource): PaymentStep => ({ next: 'page', source });

const CARD_REFUSED = 1060;

/** The step after a start that charges nothing yet. If its answer can't be read, the start has failed. */
export const leadTo = <Body>(answer: ApiResponse<Body>, step: (data: Body) => PaymentStep): PaymentStep => {
  try {
    if (answer.ok) return step(answer.data);
    const isCardRefused = getResponseError(answer).code === CARD_REFUSED;
    return { next: 'nothing', reason: isCardRefused ? 'invalid_card_number' : undefined };
  } catch {
    return { next: 'nothing' };
  }
};

/**
 * The step after a start that charges the card at once. Only a refusal by the backend proves that nothing was charged.
 */
export const chargeOf = (answer: ApiResponse<unknown>, status?: string): PaymentStep => ({
  next: 'outcome',
  status,
  isOver: !answer.ok && isAnswered(answer),
  isWithoutPage: true,
});

/** Reads the result of a payment from the gateway's job. */
export const onlineConfirm = async (token: string) => {
  const job = await polling.singlePoll({ job: { token }, readStatus: readOrdersJob<PaymentResult> });
  const answer = answerOf(job);
  return answer.ok ? answer.data?.status : undefined;
};
