import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { GiftCardForm } from '@components/GiftCardForm';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { PictureView } from '@components/PictureView';
import { TABBAR_HEIGHT } from '@constants/device';
import { mapValuesToCartItem, nextGiftCardId } from '@services/cart/giftCards';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { GIFTCARD_IMAGE } from '@theme/giftCardImage';
import { shadow } from '@theme/shadows';
import { strings } from '@translations/giftCards';
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

/** The screen for buying a gift card. */
export const GiftCard = ({ navigation }: ScreenProps<'GiftCard'>) => {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const giftCardId = useAppSelector(({ cart }) => nextGiftCardId(cart.prices.items));
  const buyerEmail = useAppSelector(({ auth }) => auth.currentUser?.email);
  const months = useAppSelector(({ settings }) => settings.settings.giftCardsExpirationMonths);

  useEffect(() => {
    dispatch(logEvent(EVENTS.OPEN_GIFT_CARD));
  }, [dispatch]);

  return (
    <KeyboardAwareScrollView
      ref={page}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <View style={styles.picture}>
          <PictureView source={GIFTCARD_IMAGE} style={StyleSheet.absoluteFill} />
        </View>
        <CustomText center>{strings.DESCRIPTION()}</CustomText>
        {months !== undefined && <CustomText center>{strings.EXPIRATION(months)}</CustomText>}
        <GiftCardForm
          onSave={values =>
            dispatch(cartActions.addCartItem(mapValuesToCartItem(values, { giftCardId, buyerEmail })))
          }
          onPrimary={() => navigation.navigate('Cart')}
          onSecondary={() => navigation.navigate('Menu')}
          showAmounts={() => page.current?.scrollTo({ y: 0 })}
        />
      </Card>
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.wildSand },
  content: { padding: 8, paddingBottom: TABBAR_HEIGHT + 55 },
  card: { alignItems: 'center', gap: 12, padding: 16 },
  picture: {
    width: 280,
    maxWidth: '90%',
    aspectRatio: 280 / 170,
    borderRadius: 12,
    backgroundColor: colors.basil500,
    ...shadow({ y: 2, opacity: 0.3, radius: 8, elevation: 4 }),
  },
});
