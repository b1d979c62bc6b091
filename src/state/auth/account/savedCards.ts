import { CARD_TYPE } from '@constants/payments';
import { authService } from '@services/auth';
import type { CardForm } from '@services/auth/savedCards';
import { isAnswered } from '@services/http/response';
import type { SavedCard } from '@services/models/account';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { wait } from '@utils/retry';
import type { Thunk } from '../../core/actions';
import { showFailure, tellFailure } from '../../dialog/failures';
import { closingOfScreen } from '../../nav/closing';
import { paymentActions } from '../../payment/actions';
import { authFetches, authSlice } from '../slice';

const { GET_CARDS, DELETE_CARDS, CREATE_CARD_INSCRIPTION } = authFetches;

const paymentMethodOf = (cardId: number) => `${CARD_TYPE}${cardId}`;

const getCards = () =>
  GET_CARDS({
    service: authService.getCards,
    successSelector: ({ data }) => keysToCamelCase(data),
  });

const LOOKS = 5;
const PAUSE = 2000;

interface Search {
  /** Whether the new card is selected for the payment, unless the customer chooses another method meanwhile. */
  isChosen: boolean;
  /** Whether the backend may still be saving the card. */
  isUnderWay?: boolean;
}

/**
 * Searches for a new card, and returns whether there is one. It repeats a failed request, because a customer who
 * doesn't see the card would save it again.
 */
const findNewCard =
  ({ isChosen, isUnderWay = false }: Search): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { paymentMethod } = getState().payment;
    const known = getState().auth.cards;
    // The newest card is the last one.
    const findAdded = () => getState().auth.cards.findLast(({ id }) => !known.some(card => card.id === id));
    for (let looks = 1; looks <= LOOKS; looks += 1) {
      await dispatch(getCards());
      if (findAdded() || !(getState().auth.cardsError || isUnderWay)) break;
      await wait(PAUSE);
    }
    const added = findAdded();
    const isStillWanted = isChosen && getState().payment.paymentMethod === paymentMethod;
    if (added && isStillWanted) dispatch(paymentActions.updatePaymentMethod(paymentMethodOf(added.id)));
    return added !== undefined;
  };

const inscribe = (card?: CardForm) =>
  CREATE_CARD_INSCRIPTION({
    service: authService.createCardInscription,
    payload: card,
    successSelector: ({ data }) => keysToCamelCase(data),
  });

export const savedCards = {
  getCards,
  findNewCard,

  /** Deletes a card. It disappears at once, and returns if the deletion fails. */
  deleteCard:
    ({ id }: Pick<SavedCard, 'id'>): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { cards } = getState().auth;
      dispatch(authSlice.actions.UPDATE_CARDS(cards.filter(card => card.id !== id)));
      const answer = await dispatch(DELETE_CARDS({ service: authService.deleteCard, payload: id }));
      if (answer?.ok === false) await dispatch(getCards());
      dispatch(tellFailure(answer));
    },

  /** Requests the bank's page on which a card is entered. The screen that shows the page clears the result. */
  createCardInscription: (): Thunk<Promise<void>> => async dispatch => {
    const closeScreen = dispatch(closingOfScreen());
    const answer = await dispatch(inscribe());
    if (answer?.ok !== false) return;
    closeScreen();
    dispatch(showFailure(strings.TIMEOUT_CARD_ERROR()));
  },

  /** Saves a card, and selects it for the next payment. */
  addPowertrazCard:
    (card: CardForm = {}): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { paymentMethod } = getState().payment;
      const answer = await dispatch(inscribe(card));
      if (!answer) return;
      const isChosen = getState().payment.paymentMethod === paymentMethod;
      const isRefused = !answer.ok && isAnswered(answer);
      const isSaved = !isRefused && (await dispatch(findNewCard({ isChosen, isUnderWay: !answer.ok })));
      if (!isSaved) dispatch(tellFailure(answer));
    },
};
