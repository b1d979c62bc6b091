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
  /** The content if there is no title. */
  children?: ReactNode;
  /** The label for screen readers. It is required if the button shows no text. */
  accessibilityLabel?: string;
  /** The icon that replaces the title. */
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
  /** Whether presses are ignored for a moment without a change of the look. */
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The button of the design system. Its variants apply in the order in which they are written, so a size comes before a
 * colour: `<DesignSystemButton large primary />`. A button that is `off` can't be pressed but remains readable, because
 * it may show a price; a `disabled` one is greyed out.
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
      // Smaller buttons are too low for a finger, especially links.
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
