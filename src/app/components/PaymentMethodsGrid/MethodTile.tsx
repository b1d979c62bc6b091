import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PaymentMethodIcon } from '@components/PaymentMethodIcon';
import { PictureView } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { Touchable } from '@components/Touchable';
import type { PaymentMethod } from '@services/payments/methods';
import { useAppSelector } from '@state/hooks';
import { hasGiftCardsInCart, isMethodDisabled } from '@state/payment/selectors';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { scale, verticalScale } from '@theme/scaling';
import { useToggle } from '@utils/useToggle';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  method: PaymentMethod;
  /** Runs when the method is selected; if absent, the tile can't be pressed. */
  onSelect?: (method: PaymentMethod) => unknown;
  /** Runs when the tile is pressed, to delete the card. It replaces `onSelect`. */
  onDelete?: (method: PaymentMethod) => unknown;
}

export const MethodTile = ({ method, onSelect, onDelete }: Props) => {
  const isDisabled = useAppSelector(state => isMethodDisabled(state, method));
  const isExplained = isDisabled && !method.isOnline && !method.isDisabled;
  const hasGiftCards = useAppSelector(hasGiftCardsInCart);
  const [isTold, toggle] = useToggle();
  const anchor = useRef<View>(null);
  const press = () => (isDisabled ? isExplained && toggle() : onSelect?.(method));

  return (
    <View ref={anchor} collapsable={false} style={styles.cell}>
      <Touchable
        disabled={!onSelect || onDelete !== undefined}
        onPress={press}
        aria-label={method.name}
        aria-disabled={isDisabled}
        style={[styles.tile, isDisabled && styles.disabled]}
      >
        <PaymentMethodIcon icon={method.icon} />
        <CustomText
          center
          textProps={{ numberOfLines: 2, ellipsizeMode: method.card ? 'head' : 'tail' }}
          style={[fonts.cardFont, styles.name, method.addsCard && styles.adding]}
        >
          {method.name}
        </CustomText>
      </Touchable>
      {onDelete && method.card && (
        <Touchable
          onPress={() => onDelete(method)}
          aria-label={strings.DELETE_CARD(method.name)}
          hitSlop={10}
          style={styles.delete}
        >
          <PictureView source={pictures.cards_delete} style={styles.deleteIcon} />
        </Touchable>
      )}
      {isTold && (
        <TooltipBubble dark anchor={anchor} onClose={toggle}>
          <CustomText center style={styles.reason}>
            {hasGiftCards ? strings.GIFTCARD_DISABLED() : strings.SCHEDULED_DISABLED()}
          </CustomText>
        </TooltipBubble>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { width: '50%', padding: 6 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minHeight: verticalScale(68),
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  disabled: { opacity: 0.5 },
  // Leaves room for a second line.
  name: { lineHeight: 19 },
  adding: { color: colors.seaGreen },
  reason: { color: colors.white },
  delete: { position: 'absolute', top: 12, right: 12 },
  deleteIcon: { width: scale(20), height: scale(20) },
});
