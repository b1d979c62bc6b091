/*
 * Wraps DesignSystemButton in the look of the menu cards: filled with a colour, or white with a
 * coloured border. One colour, onIt, is worked out first and then shared by the title, the icon
 * and the spinner, so they stay readable on either background. The outer view clips its content,
 * which keeps the optional Shimmer inside the button.
 */
import { pictures } from '@assets';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { Spinner } from '@components/Spinner';
import { BUTTON_HEIGHT, useCardLook } from '@theme/cardLook';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Shimmer } from './Shimmer';

/**
 * The keys of this table are also the allowed values of the icon prop, so a new icon needs only an
 * entry here.
 */
const icons = { plus: pictures.plus, lock: pictures.lock, stars: pictures.stars };

interface Props {
  title: string;
  /** A longer title for screen readers, if the visible one isn't enough. */
  accessibilityLabel?: string;
  /** Whether the button has a coloured border and no background. */
  isOutlined?: boolean;
  /**
   * The border and the background, or with isOutlined the border and the content. Defaults to
   * oceanGreen.
   */
  color?: string;
  icon?: keyof typeof icons;
  /** Elements before the icon and the title. */
  children?: ReactNode;
  /**
   * Puts a spinner in the icon's place and blocks presses, but doesn't fade the title as disabled
   * does.
   */
  isLoading?: boolean;
  disabled?: boolean;
  /** Whether a reflection moves across the button. */
  withReflex?: boolean;
  /**
   * Applied last, so it overrides the font, the colour and the faded look.
   */
  titleStyle?: StyleProp<TextStyle>;
  onPress: () => unknown;
}

/** A menu card's button with a price. */
export const ProductButton = (props: Props) => {
  const { isOutlined = false, color = colors.oceanGreen, icon, isLoading = false, disabled = false } = props;
  const { productButton } = useCardLook();
  const onIt = isOutlined ? color : colors.white;
  // Without this check an empty icons view would be passed on, and its place with the margin of 8
  // could push the title off centre.
  const isEmpty = !props.children && !icon && !isLoading;
  return (
    <View style={[styles.area, productButton]}>
      <DesignSystemButton
        title={props.title}
        accessibilityLabel={props.accessibilityLabel}
        disabled={disabled || isLoading}
        onPress={props.onPress}
        leftContent={
          isEmpty ? undefined : (
            <View style={styles.icons}>
              {props.children}
              {isLoading ? (
                <Spinner size="small" color={onIt} />
              ) : (
                icon && <PictureView source={icons[icon]} style={[styles.icon, { tintColor: onIt }]} />
              )}
            </View>
          )
        }
        leftContentStyle={styles.left}
        style={[
          styles.button,
          productButton,
          { borderColor: color, backgroundColor: isOutlined ? colors.white : color },
        ]}
        textStyle={[fonts.productButtonTitle, { color: onIt }, disabled && styles.disabled, props.titleStyle]}
      />
      {props.withReflex && <Shimmer />}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  button: { minHeight: BUTTON_HEIGHT, opacity: 1 },
  left: { marginRight: 8 },
  icons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16 },
  disabled: { opacity: 0.7 },
});
