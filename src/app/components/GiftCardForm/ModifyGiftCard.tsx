import { mapItemToForm, mapValuesToCartItem } from '@services/cart/giftCards';
import type { GiftCardLine } from '@services/models/cart';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { strings } from '@translations/home';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from '../KeyboardAwareScrollView';
import { GiftCardForm } from '.';

const ModifyGiftCard = ({ line }: { line: GiftCardLine }) => {
  const dispatch = useAppDispatch();
  const { giftCardId, buyer } = line;
  return (
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <GiftCardForm
        defaultValues={mapItemToForm(line)}
        primaryLabel={strings.SAVE_AND_BACK()}
        onSave={values => {
          const changed = mapValuesToCartItem(values, { giftCardId, buyerEmail: buyer.email });
          return dispatch(cartActions.replaceCartItem(line, changed));
        }}
        onPrimary={() => dispatch(navigate({ routeName: 'Cart' }))}
      />
    </KeyboardAwareScrollView>
  );
};

/** Lets the customer change a gift card of the cart, in a sheet. */
export const openGiftCard = (line: GiftCardLine) =>
  navigate({
    routeName: 'Modal',
    params: {
      content: <ModifyGiftCard line={line} />,
      wrapperModalProps: { title: strings.MODIFY_GIFT_CARD(), shouldShowClose: true },
    },
  });

const styles = StyleSheet.create({ content: { padding: 16 } });
