import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { minDeliveryPriceDiffSelector } from '@state/cart/totals';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { ownTexts } from '@translations/tables';
import { formatMoneyNoSpace } from '@utils/money';
import { type Ref, useEffect } from 'react';
import { Animated, StyleSheet, type Text, View } from 'react-native';
import { type Shaker, useShaking } from '../useShaking';

const strings = ownTexts(
  {
    missing: 'Te faltan',
    forDelivery: 'para llegar al pedido mínimo de domicilio.',
    addMoreProducts: 'Agrega más productos',
    changeToPickUp: 'Cambia a retiro en punto',
  },
  {
    missing: 'Faltam',
    forDelivery: 'para atingir o pedido mínimo para entrega em casa.',
    addMoreProducts: 'Adicione mais produtos',
    changeToPickUp: 'Mude para takeaway',
  },
);

interface Props {
  ref?: Ref<Shaker>;
  onAddMore: () => void;
  onChangeToPickUp: () => void;
}

/**
 * Shows the amount that is missing for a delivery. It shakes when it appears, and when the customer tries to order
 * anyway.
 */
export const MinDeliveryWarning = ({ ref, onAddMore, onChangeToPickUp }: Props) => {
  const missing = useAppSelector(minDeliveryPriceDiffSelector);
  const { view, shake, shaking } = useShaking<Text>(ref);
  useEffect(shake, [shake]);

  return (
    <Animated.View style={[styles.box, shaking]}>
      <CustomText secondary center textProps={{ ref: view }}>
        {`${strings.MISSING()} `}
        <CustomText style={fonts.secondaryTextBoldFont}>{formatMoneyNoSpace(missing)}</CustomText>
        {` ${strings.FOR_DELIVERY()}`}
      </CustomText>
      <View style={styles.options}>
        {[
          [strings.ADD_MORE_PRODUCTS(), onAddMore] as const,
          [strings.CHANGE_TO_PICK_UP(), onChangeToPickUp] as const,
        ].map(([text, onPress]) => (
          <Touchable key={text} onPress={onPress} style={styles.option}>
            <CustomText center bold style={styles.text}>
              {text}
            </CustomText>
          </Touchable>
        ))}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: {
    gap: 12,
    marginTop: 16,
    padding: 12,
    borderWidth: 1,
    borderTopWidth: 4,
    borderColor: colors.orangePeel,
    borderRadius: 4,
  },
  options: { flexDirection: 'row', gap: 12 },
  option: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    padding: 4,
    borderWidth: 1,
    borderColor: colors.orangePeel,
    borderRadius: 4,
  },
  text: { fontSize: 13, lineHeight: 18, color: colors.warning900 },
});
