import { CARD_TYPE } from '@constants/payments';
import { authService } from '@services/auth';
import type { CardForm, Inscription } from '@services/auth/savedCards';
import { isAnswered } from '@services/http/response';
import type { SavedCard } from '@services/models/account';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { wait } from '@utils/retry';
import type { FetchHooks, Thunk } from '../../core/actions';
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

/**
 * After a card may have been saved: finds it, also where a reading gets lost, since whoever misses it saves it again.
 * Tells whether there is a new one.
 */
const findNewCard =
  ({ isChosen }: { isChosen: boolean }): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const known = getState().auth.cards;
    for (let looks = 1; looks <= LOOKS; looks += 1) {
      await dispatch(getCards());
      if (!getState().auth.cardsError) break;
      await wait(PAUSE);
    }
    // The newest card ends the list.
    const added = getState().auth.cards.findLast(({ id }) => !known.some(card => card.id === id));
    if (added && isChosen) dispatch(paymentActions.updatePaymentMethod(paymentMethodOf(added.id)));
    return added !== undefined;
  };

const inscribe = (card: CardForm | undefined, injections: FetchHooks<Inscription>) =>
  CREATE_CARD_INSCRIPTION({
    service: authService.createCardInscription,
    payload: card,
    successSelector: ({ data }) => keysToCamelCase(data),
    injections,
  });

export const savedCards = {
  getCards,
  findNewCard,

  /** The card leaves the list at once; it comes back if the backend keeps it. */
  deleteCard:
    ({ id }: Pick<SavedCard, 'id'>): Thunk<Promise<void>> =>
    (dispatch, getState) => {
      const { auth, payment } = getState();
      if (payment.paymentMethod === paymentMethodOf(id)) dispatch(paymentActions.updatePaymentMethod());
      dispatch(authSlice.actions.UPDATE_CARDS(auth.cards.filter(card => card.id !== id)));
      return dispatch(
        DELETE_CARDS({
          service: authService.deleteCard,
          payload: id,
          injections: {
            withPostFailure: (_, response, state) => {
              dispatch(getCards());
              tellFailure(dispatch, response, state);
            },
          },
        }),
      );
    },

  /** Asks for the bank's page where a card is entered. The screen that shows it clears the inscription. */
  createCardInscription: (): Thunk<Promise<void>> => dispatch => {
    const closeScreen = dispatch(closingOfScreen());
    return dispatch(
      inscribe(undefined, {
        withFailure: () => {
          closeScreen();
          dispatch(showFailure(strings.TIMEOUT_CARD_ERROR()));
        },
      }),
    );
  },

  /** Saves a card and chooses it for the next payment. */
  addPowertrazCard: (card: CardForm = {}) =>
    inscribe(card, {
      withPostSuccess: async dispatch => {
        await dispatch(findNewCard({ isChosen: true }));
      },
      withPostFailure: async (dispatch, response, state) => {
        const isSaved = !isAnswered(response) && (await dispatch(findNewCard({ isChosen: true })));
        if (!isSaved) tellFailure(dispatch, response, state);
      },
    }),
};
