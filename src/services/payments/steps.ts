import type { ExternalError } from '@wire/orders';
import type { PaymentResult } from '@wire/payments';
import { getResponseError } from '../apiErrors';
import { answerOf, polling } from '../http/polling';
import { type ApiResponse, isAnswered } from '../http/response';
import { readOrdersJob } from '../orders';

export interface PaymentToStart {
  orderId: number;
  /** The method's key without a card's id. */
  method: string;
  /** Of the saved card that pays; empty for any other. */
  cardId: string;
  /** What the customer has typed for this payment alone. */
  cardNumber?: string;
  cvc?: string;
  /** Keeps the new card that pays. */
  savesCard: boolean;
}

export type PageSource = { uri: string } | { html: string };

/** How a payment stands whose money may have been taken already. */
export interface PaymentNews {
  /** What the gateway says of it, if it does. */
  status?: string;
  /** Nothing more will come: an order that isn't paid now stays so. */
  isOver?: boolean;
  /** The gateway's page says that something went wrong there. Only the order knows whether its money may still come. */
  hasFailed?: boolean;
  /** A saved card pays without a page. If the bank asks for one all the same, and it can't be shown, nothing is paid. */
  isWithoutPage?: boolean;
}

/** What comes after the start: a page, the wallet's app, nothing but the outcome, or nothing, since it has failed. */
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

/** Where the customer still has to pay somewhere, a start without a readable answer has led nowhere. */
export const leadTo = <Body>(answer: ApiResponse<Body>, step: (data: Body) => PaymentStep): PaymentStep => {
  try {
    if (answer.ok) return step(answer.data);
    const isCardRefused = getResponseError(answer).code === CARD_REFUSED;
    return { next: 'nothing', reason: isCardRefused ? 'invalid_card_number' : undefined };
  } catch {
    return { next: 'nothing' };
  }
};

/** Where the start itself takes the money, only a refusal by the backend has surely taken none. */
export const chargeOf = (answer: ApiResponse<unknown>, status?: string): PaymentStep => ({
  next: 'outcome',
  status,
  isOver: !answer.ok && isAnswered(answer),
  isWithoutPage: true,
});

/** How a payment has ended, by the job that its gateway has led to. */
export const onlineConfirm = async (token: string) => {
  const job = await polling.singlePoll({ job: { token }, readStatus: readOrdersJob<PaymentResult> });
  const answer = answerOf(job);
  return answer.ok ? answer.data?.status : undefined;
};
