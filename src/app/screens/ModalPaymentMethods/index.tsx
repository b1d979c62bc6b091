import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { ModalWrapper } from '@components/ModalWrapper';
import { PaymentMethodsGrid } from '@components/PaymentMethodsGrid';
import { PictureView } from '@components/PictureView';
import { byCountry } from '@constants/countries';
import { MAX_DELIVERY_CASH_PEYA, PAYMENT_METHODS, SAVE_CARD_PAYMENT_METHODS } from '@constants/payments';
import type { PaymentMethod } from '@services/payments/methods';
import { authActions } from '@state/auth/actions';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { dialogActions } from '@state/dialog/actions';
import { messageDialogs } from '@state/dialog/entries/messages';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { paymentActions } from '@state/payment/actions';
import { addNewCard } from '@state/payment/addNewCard';
import { askToDeleteCard } from '@state/payment/deleteCard';
import { isFpayMissing } from '@state/payment/fpayApp';
import {
  availableStorePaymentMethodSelector,
  cardsToChooseSelector,
  peyaCashLimitCondition,
} from '@state/payment/selectors';
import { formatMoneyNoSpace } from '@utils/money';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from './strings';

const showsBrands = byCountry({ cr: true }, false);
const showHelpText = byCountry({ es: true, pt: true }, false);

/** The screen for choosing a payment method. */
export const ModalPaymentMethods = ({ navigation }: ScreenProps<'ModalPaymentMethods'>) => {
  const dispatch = useAppDispatch();
  const methods = useAppSelector(availableStorePaymentMethodSelector);
  const cards = useAppSelector(cardsToChooseSelector);
  const isTooMuchCash = useAppSelector(peyaCashLimitCondition);
  const isLogged = useAppSelector(isLoggedUserSelector);

  useEffect(() => {
    if (isLogged) dispatch(authActions.getCards());
  }, [dispatch, isLogged]);

  const select = async ({ key, addsCard }: PaymentMethod) => {
    if (SAVE_CARD_PAYMENT_METHODS.includes(key)) {
      dispatch(addNewCard(key));
      return;
    }
    if (await isFpayMissing(key)) {
      dispatch(dialogActions.showDialog(messageDialogs.installFpay()));
      return;
    }
    dispatch(paymentActions.updatePaymentMethod(key));
    if (addsCard) {
      dispatch(addNewCard(key));
      return;
    }
    // If the same method is chosen again, the cart's switch for saving the card remains.
    if (key !== PAYMENT_METHODS.INGENICO || !isLogged) dispatch(paymentActions.tokenizeCard(false));
    navigation.goBack();
  };

  const deleteCard = (card: PaymentMethod) => dispatch(askToDeleteCard(card));

  return (
    <ModalWrapper title={strings.PAYMENT_METHODS()} shouldShowGoBack>
      <ScrollView contentContainerStyle={styles.content}>
        {methods.length > 0 && (
          <PaymentMethodsGrid title={strings.AVAILABLE()} items={methods} onSelect={select} />
        )}
        <PaymentMethodsGrid
          title={strings.MY_CARDS()}
          items={cards}
          onSelect={select}
          onDeleteCard={deleteCard}
        />
        {showsBrands && (
          <View style={styles.brands}>
            <PictureView source={pictures.cards_visa_master} style={styles.brand} />
            <PictureView source={pictures.secure_purchase} style={styles.brand} />
          </View>
        )}
        {isTooMuchCash && (
          <CustomText secondary>
            {strings.CASH_NOT_AVAILABLE(formatMoneyNoSpace(MAX_DELIVERY_CASH_PEYA))}
          </CustomText>
        )}
        {showHelpText && <CustomText disclaimer>{strings.HELP_TEXT()}</CustomText>}
      </ScrollView>
    </ModalWrapper>
  );
};

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 18, paddingBottom: 32 },
  brands: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  brand: { width: 110, height: 44 },
});
