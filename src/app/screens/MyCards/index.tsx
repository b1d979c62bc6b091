import { LoadFailure } from '@components/LoadFailure';
import { PaymentMethodsGrid } from '@components/PaymentMethodsGrid';
import { byCountry } from '@constants/countries';
import type { PaymentMethod } from '@services/payments/methods';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { addNewCard } from '@state/payment/addNewCard';
import { askToDeleteCard } from '@state/payment/deleteCard';
import { availableCardsSelector, newCard } from '@state/payment/selectors';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { ownTexts } from '@translations/tables';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

const strings = ownTexts({ myCards: 'Tus tarjetas inscritas' }, { myCards: 'Os seus cartões registados' });

/** Whether a card can be added here. In the other countries a card is saved by paying with it. */
const canAdd = byCountry({ es: false, pt: false }, true);

/** The customer's saved cards. */
export const MyCards = () => {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(availableCardsSelector);
  const { cards: known, cardsError, cardsLoading } = useAppSelector(({ auth }) => auth);

  const load = useCallback(() => dispatch(authActions.getCards()), [dispatch]);
  useEffect(() => {
    load();
  }, [load]);

  if (cardsError && known.length === 0) {
    return <LoadFailure error={cardsError} loading={cardsLoading} onRetry={load} />;
  }

  const select = ({ key, addsCard }: PaymentMethod) => addsCard && dispatch(addNewCard(key));
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <PaymentMethodsGrid
        title={strings.MY_CARDS()}
        items={canAdd ? [...cards, newCard()] : cards}
        onSelect={select}
        onDeleteCard={card => dispatch(askToDeleteCard(card))}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: margins.list },
});
