import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { MenuItemPicture } from '@components/MenuItemPicture';
import type { Picture } from '@services/models/picture';
import { useCardLook, useIsRebranded } from '@theme/cardLook';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../strings';
import { LevelButton } from './LevelButton';
import { levelLooks } from './levelLooks';
import { PriceButton } from './PriceButton';

const MOST_TOLD = 9;

export interface CardFrameProps {
  name: string;
  description?: string | null;
  /** The maximum number of lines for the description. */
  mostLines: number;
  pictures?: readonly Picture[];
  /** The factor for the points that this product earns. */
  multiplier?: number | null;
  /** The quantity of this product in the cart. */
  quantity: number;
  /** The level of customers for whom the offer is; absent if it is for everybody. */
  level?: number;
  /** An overlay on the picture that tells why the product isn't available now. */
  obstacle?: ReactNode;
  /** Elements beside the name. */
  children?: ReactNode;
  buttonText: string;
  disabled?: boolean;
  onPress: () => unknown;
}

/** The frame of each card on the menu. */
export const CardFrame = (props: CardFrameProps) => {
  const { name, quantity, level, buttonText, disabled = false, onPress } = props;
  const look = useCardLook();
  const isRebranded = useIsRebranded();
  const isInCart = quantity > 0;
  const color = isRebranded && !disabled && level !== undefined ? levelLooks[level]?.color : undefined;
  const told = [name, ...(isInCart ? [strings.IN_CART(quantity)] : []), buttonText];
  const button = { title: buttonText, accessibilityLabel: told.join(', '), disabled, onPress };
  return (
    <View style={[look.card, isInCart && look.inCart, color && { borderColor: color }]}>
      <MenuItemPicture
        pictures={props.pictures}
        isSelected={isInCart}
        multiplier={props.multiplier}
        obstacle={props.obstacle}
      />
      <View style={look.texts}>
        <View style={styles.row}>
          <DesignSystemText sHeading textProps={{ numberOfLines: 3 }} style={styles.name}>
            {name}
          </DesignSystemText>
          {props.children}
        </View>
        <DesignSystemText xxsBody textProps={{ numberOfLines: props.mostLines }} style={styles.description}>
          {props.description}
        </DesignSystemText>
        {level === undefined ? <PriceButton {...button} /> : <LevelButton {...button} level={level} />}
      </View>
      {isInCart && (
        <View aria-hidden style={look.count}>
          <CustomText style={[fonts.counterMenuItem, look.countText]}>
            {quantity > MOST_TOLD ? `+${MOST_TOLD}` : quantity}
          </CustomText>
        </View>
      )}
    </View>
  );
};

// All heights here are whole points. Browsers round the heights that they report, and the menu adds them up to find its
// rows.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, lineHeight: 28, color: colors.grey900 },
  description: { marginTop: 2, marginBottom: 12, lineHeight: 20 },
});
