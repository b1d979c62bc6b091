import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { LiveRegion } from '@components/LiveRegion';
import { PictureView } from '@components/PictureView';
import { safeCameraRequest } from '@components/permissions';
import { Touchable } from '@components/Touchable';
import { useFieldError } from '@components/useFieldError';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { strings as accessibility } from '@translations/accessibility';
import { strings } from '@translations/cart';
import { StyleSheet, View } from 'react-native';
import { choiceFrame } from '../ChoiceRow';
import { GiftCardBalancePanel } from './GiftCardBalancePanel';
import { useCoupon } from './useCoupon';
import { useGiftCard } from './useGiftCard';

/** The field for the cart's code, which can be typed or scanned, with the result. */
export const CouponField = ({ navigation }: Pick<ScreenProps<'Cart'>, 'navigation'>) => {
  const giftCard = useGiftCard();
  const coupon = useCoupon();
  const { text, submit, isApplied, isBusy, error } = coupon;
  const tied = useFieldError(error);
  const isCoupon = isApplied && !giftCard.isUsed;

  const change = (next: string) => {
    giftCard.forget();
    coupon.change(next);
  };
  const remove = async () => {
    await coupon.remove();
    giftCard.forget();
  };

  const scan = async () => {
    if (await safeCameraRequest()) navigation.navigate('ScannerQrCode', { onRead: submit });
  };

  return (
    <>
      <View style={choiceFrame}>
        <View style={styles.input}>
          <CustomTextInput
            {...tied.field}
            value={text}
            onChange={change}
            onBlur={coupon.check}
            placeholder={giftCard.card?.code ?? strings.PLACEHOLDER_COUPON()}
            autoCapitalize="none"
            returnKeyType="go"
            editable={!isApplied && !isBusy}
            showErrorMessage={false}
            style={styles.text}
            onTextSubmitEditing={() => submit()}
            textStyles={isApplied ? styles.applied : error !== undefined && styles.refused}
          />
        </View>
        {isApplied || giftCard.card ? (
          <Touchable
            disabled={isBusy}
            onPress={remove}
            hitSlop={12}
            aria-label={`${accessibility.DELETE_ITEM()} ${giftCard.card?.code ?? text}`}
          >
            <PictureView source={pictures.coupon_remove} style={styles.icon} />
          </Touchable>
        ) : (
          <DesignSystemButton
            link
            title={strings.APPLY()}
            disabled={text.trim() === '' || error !== undefined}
            loading={isBusy}
            onPress={() => submit()}
          />
        )}
      </View>
      <LiveRegion id={tied.id}>
        {(isCoupon || error !== undefined) && (
          <View style={styles.message}>
            <PictureView
              source={isCoupon ? pictures.coupon_success : pictures.coupon_error}
              style={styles.icon}
            />
            <CustomText style={[styles.messageText, isCoupon ? styles.applied : styles.refused]}>
              {isCoupon ? strings.VALID_COUPON() : error}
            </CustomText>
          </View>
        )}
      </LiveRegion>
      {giftCard.card && giftCard.card.amount > 0 && (
        <GiftCardBalancePanel card={giftCard.card} isUsed={giftCard.isUsed} />
      )}
      {!isApplied && (
        <DesignSystemButton
          link
          title={strings.SCANNER_BUTTON()}
          rightIconName="qr-code-outline"
          onPress={scan}
          style={styles.scan}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  input: { flex: 1 },
  text: { marginBottom: 0 },
  icon: { width: 16, height: 16 },
  message: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  messageText: { flex: 1, fontSize: 14 },
  applied: { color: colors.seaGreen },
  refused: { color: colors.crimson },
  scan: { alignSelf: 'flex-end', marginTop: 8 },
});
