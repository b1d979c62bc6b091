import type { IconName } from '@components/Icon';
import { Spinner } from '@components/Spinner';
import { Touchable } from '@components/Touchable';
import { buildCustomStyles } from '@theme/flagStyles';
import type { ReactElement, ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ButtonSlot } from './ButtonSlot';
import { type ButtonVariant, LOADING_SIZE, OPACITIES, VARIANTS } from './constants';
import { labelStyles, pillStyles, styles } from './styles';

export { OPACITIES } from './constants';

type Content = string | ReactElement;

export interface DesignSystemButtonProps extends Partial<Record<ButtonVariant, boolean>> {
  onPress?: (event: GestureResponderEvent) => unknown;
  title?: string;
  /** The centre's content when there is no title. */
  children?: ReactNode;
  /** What a screen reader says; needed where the button shows no text. */
  accessibilityLabel?: string;
  /** Drawn in the centre instead of the title. */
  iconName?: IconName;
  contentStyle?: StyleProp<ViewStyle>;
  leftIconName?: IconName;
  leftContent?: Content;
  leftContentStyle?: StyleProp<ViewStyle>;
  rightIconName?: IconName;
  rightContent?: Content;
  rightContentStyle?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  loading?: boolean;
  /** Can't be pressed for a moment, which doesn't change its look. */
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The design system's button: a pill. Variants choose its look, applied in the order in which they are
 * written, so a size belongs before a colour: `<DesignSystemButton large primary />`. One that is `off` can't be pressed
 * either, but unlike a `disabled` one it can be read: it tells a price.
 */
export const DesignSystemButton = (props: DesignSystemButtonProps) => {
  const { title, loading = false, disabled = false, activeOpacity = OPACITIES.DEFAULT } = props;
  const label = StyleSheet.flatten([
    styles.label,
    buildCustomStyles(VARIANTS, props, labelStyles),
    props.textStyle,
  ]);
  return (
    <Touchable
      onPress={props.onPress}
      disabled={loading || disabled || props.off || props.paused}
      activeOpacity={activeOpacity}
      // The others are too low for a finger, most of all a link, which is no higher than its text.
      hitSlop={props.large ? undefined : props.link ? 10 : 4}
      accessibilityLabel={props.accessibilityLabel ?? (loading ? title : undefined)}
      aria-busy={loading}
      style={[styles.pill, buildCustomStyles(VARIANTS, props, pillStyles), props.style]}
    >
      {loading ? (
        <Spinner size={LOADING_SIZE.SMALL} color={label.color} />
      ) : (
        <>
          <ButtonSlot
            iconName={props.leftIconName}
            content={props.leftContent}
            style={[styles.left, props.leftContentStyle]}
            textStyle={label}
          />
          <ButtonSlot
            iconName={props.iconName}
            content={title || props.children}
            style={[styles.center, props.contentStyle]}
            textStyle={label}
          />
          <ButtonSlot
            iconName={props.rightIconName}
            content={props.rightContent}
            style={[styles.right, props.rightContentStyle]}
            textStyle={label}
          />
        </>
      )}
    </Touchable>
  );
};
