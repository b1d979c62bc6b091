import { CustomWebView } from '@components/CustomWebView';
import { isReturnAddress } from '@services/payments/returns';
import { authActions } from '@state/auth/actions';
import { showFailure } from '@state/dialog/failures';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { ownTexts } from '@translations/tables';
import { getQueryParams } from '@utils/urls';
import { useEffect, useRef, useState } from 'react';

const strings = ownTexts(
  {
    defaultAddCardError: 'No se pudo agregar la tarjeta debido a que se rechazó el pago de verificación',
  },
  { defaultAddCardError: 'Não foi possível adicionar o cartão por falta de verificação' },
);

const isEnd = (address: string) => isReturnAddress(address) && address.includes('/oneclick?');

/** Whether the address is only a step on the way to the page where the card is entered. */
const isOnTheWay = (address: string) =>
  address === '' || address.includes('inscription') || address.includes('about:blank');

/** Shows the bank's page on which a card is saved. */
export const CardAddition = ({ navigation }: ScreenProps<'CardAddition'>) => {
  const dispatch = useAppDispatch();
  const inscription = useAppSelector(({ auth }) => auth.cardInscription);
  const isLoading = useAppSelector(({ auth }) => auth.cardInscriptionLoading);
  const areCardsUnread = useAppSelector(({ auth }) => Boolean(auth.cardsError));
  const [isCovered, setIsCovered] = useState(true);
  const hasEnded = useRef(false);
  const page = inscription && 'token' in inscription ? inscription : undefined;

  useEffect(() => {
    // The new card is the one that isn't among these.
    dispatch(authActions.getCards());
    dispatch(authActions.createCardInscription());
    return () => {
      dispatch(authActions.cleanCardInscription());
      // The bank may have saved the card just before the page was closed.
      if (!hasEnded.current) dispatch(authActions.getCards());
    };
  }, [dispatch]);

  const end = (address: string) => {
    hasEnded.current = true;
    const { error, message } = getQueryParams(address);
    if (error === 'false') {
      dispatch(
        authActions.findNewCard({ isChosen: navigation.getParam('shouldUpdatePaymentMethod', false) }),
      );
    } else if (String(message).includes('invalid')) dispatch(showFailure(strings.DEFAULT_ADD_CARD_ERROR()));
    navigation.goBack();
  };

  const findEnd = async (isOpened: boolean) => {
    if (!isOpened) return;
    // An old card that is read for the first time would count as the new one.
    if (areCardsUnread) {
      await dispatch(authActions.getCards());
      return;
    }
    const isChosen = navigation.getParam('shouldUpdatePaymentMethod', false);
    if (!(await dispatch(authActions.findNewCard({ isChosen })))) return;
    hasEnded.current = true;
    navigation.goBack();
  };

  return (
    <CustomWebView
      source={
        page?.token ? { uri: `${page.urlWebpay}?TBK_TOKEN=${encodeURIComponent(page.token)}` } : undefined
      }
      loading={isLoading || !page}
      keepLoading={isCovered}
      stopRedirectionCondition={isEnd}
      onNavigationStateEnded={end}
      findEnd={findEnd}
      onNavigationStateChanged={address => {
        if (!isOnTheWay(address)) setIsCovered(false);
      }}
    />
  );
};
