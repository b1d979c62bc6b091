import { CARD_TYPE } from '@constants/payments';
import { authService } from '@services/auth';
import type { CardForm, Inscription } from '@services/auth/savedCards';
import type { SavedCard } from '@services/models/account';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchHooks, Thunk } from '../../core/actions';
import { showFailure, tellFailure } from '../../dialog/failures';
import { closingOfScreen } from '../../nav/closing';
import { paymentActions } from '../../payment/actions';
import { authFetches, authSlice } from '../slice';

const { GET_CARDS, DELETE_CARDS, CREATE_CARD_INSCRIPTION } = authFetches;

const paymentMethodOf = (cardId: number) => `${CARD_TYPE}${cardId}`;

const getCards = ({
  injections,
}: {
  injections?: Pick<FetchHooks<{ id: number }[]>, 'withPostSuccess'>;
} = {}) =>
  GET_CARDS({
    service: authService.getCards,
    successSelector: ({ data }) => keysToCamelCase(data),
    injections,
  });

/** The newest card ends the list. */
const chooseNewestCard: FetchHooks<{ id: number }[]>['withPostSuccess'] = (dispatch, { data }) => {
  const newest = data.at(-1);
  if (newest) dispatch(paymentActions.updatePaymentMethod(paymentMethodOf(newest.id)));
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
      withPostSuccess: dispatch => dispatch(getCards({ injections: { withPostSuccess: chooseNewestCard } })),
      withPostFailure: tellFailure,
    }),
};
