import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import type { Picture } from '@services/models/picture';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardHeight, heights, linesOfCard } from '../heights';
import { useCardLook, useIsRebranded } from './cardLook';
import { LevelButton } from './LevelButton';
import { levelLooks } from './levelLooks';
import { MenuItemPicture } from './MenuItemPicture';

const MOST_TOLD = 9;

export interface CardFrameProps {
  name: string;
  description?: string | null;
  mostLines: number;
  pictures?: readonly Picture[];
  /** How many times over points are earned with it. */
  multiplier?: number | null;
  /** Of it in the cart. */
  quantity: number;
  /** Of the customers whom it is for, if it isn't for everybody. */
  level?: number;
  /** Over its picture: why the customer can't have it now. */
  obstacle?: ReactNode;
  /** Beside the name. */
  children?: ReactNode;
  buttonText: string;
  disabled: boolean;
  onPress: () => unknown;
}

/** Something that the menu sells. */
export const CardFrame = (props: CardFrameProps) => {
  const { name, quantity, level, buttonText, disabled, onPress } = props;
  const look = useCardLook();
  const isRebranded = useIsRebranded();
  const isInCart = quantity > 0;
  const color = isRebranded && !disabled && level !== undefined ? levelLooks[level]?.color : undefined;
  const lines = linesOfCard(props, props.mostLines);
  const button = { title: buttonText, accessibilityLabel: `${name}, ${buttonText}`, disabled, onPress };
  return (
    <View
      style={[
        look.card,
        { height: cardHeight(lines) },
        isInCart && look.inCart,
        color && { borderColor: color },
      ]}
    >
      <MenuItemPicture
        pictures={props.pictures}
        isSelected={isInCart}
        multiplier={props.multiplier}
        obstacle={props.obstacle}
      />
      <View style={look.texts}>
        <View style={styles.row}>
          <DesignSystemText sHeading textProps={{ numberOfLines: lines.name }} style={styles.name}>
            {name}
          </DesignSystemText>
          {props.children}
        </View>
        <DesignSystemText xxsBody textProps={{ numberOfLines: lines.description }} style={styles.description}>
          {props.description}
        </DesignSystemText>
        {level === undefined ? (
          <DesignSystemButton success {...button} style={styles.button} />
        ) : (
          <LevelButton {...button} level={level} />
        )}
      </View>
      {isInCart && (
        <View style={look.count}>
          <CustomText style={[fonts.counterMenuItem, look.countText]}>
            {quantity > MOST_TOLD ? `+${MOST_TOLD}` : quantity}
          </CustomText>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: colors.grey900 },
  description: { marginTop: 2, marginBottom: 'auto' },
  button: { minHeight: heights.button },
});
