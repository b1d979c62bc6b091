import { CustomText, type CustomTextProps } from '@components/CustomText';
import { PictureView, type SourceModel } from '@components/PictureView';
import { Spinner } from '@components/Spinner';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { getCustomStyles } from '@theme/flagStyles';
import type { ImageStyle } from 'expo-image';
import { memo, type ReactElement, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { activeOpacities } from './opacities';
import { barStyles, FLAGS, labelStyles, styles } from './styles';

export { activeOpacities } from './opacities';

/** The button's properties. Flags that it doesn't know itself style its label. */
interface CustomButtonProps extends Omit<CustomTextProps, 'onPress' | 'style' | 'title'> {
  onPress: (event: GestureResponderEvent) => unknown;
  title?: string;
  /** The content if there is no title. */
  children?: ReactNode;
  /** The label for screen readers. It is required if the button shows no text. */
  accessibilityLabel?: string;
  /** A picture before the title. */
  icon?: SourceModel;
  iconStyle?: StyleProp<ImageStyle>;
  leftComponent?: ReactElement;
  rightComponent?: ReactElement;
  leftComponentStyle?: StyleProp<ViewStyle>;
  rightComponentStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  /** The style of a main action. */
  primaryBtn?: boolean;
  /** The style with a border. */
  secondaryBtn?: boolean;
  /** The style of a plain text. */
  borderless?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Whether the button is invisible but still takes up space. */
  hidden?: boolean;
}

/** The older one of the two buttons, with square corners. New screens use `DesignSystemButton`. */
export const CustomButton = memo((props: CustomButtonProps) => {
  const {
    onPress,
    title,
    children,
    accessibilityLabel,
    icon,
    iconStyle,
    leftComponent,
    rightComponent,
    leftComponentStyle,
    rightComponentStyle,
    innerStyle,
    style,
    textStyle,
    activeOpacity = activeOpacities.DEFAULT,
    primaryBtn = false,
    secondaryBtn,
    borderless = false,
    disabled = false,
    loading = false,
    hidden = false,
    uppercase = false,
    ...textFlags
  } = props;
  const label = title || children;
  const hasSlots = Boolean(leftComponent || rightComponent);

  const content = () => (
    <>
      <View style={hasSlots && [styles.left, leftComponentStyle]}>{leftComponent}</View>
      <View style={[styles.center, innerStyle]}>
        {icon !== undefined && <PictureView source={icon} style={[styles.icon, iconStyle]} />}
        {Boolean(label) && (
          <CustomText
            center
            primaryButton={primaryBtn}
            disabledButton={disabled}
            uppercase={primaryBtn || uppercase}
            {...textFlags}
            style={[styles.label, getCustomStyles(FLAGS, props, labelStyles), textStyle]}
          >
            {label}
          </CustomText>
        )}
      </View>
      <View style={hasSlots && [styles.right, rightComponentStyle]}>{rightComponent}</View>
    </>
  );

  return (
    <Touchable
      onPress={onPress}
      disabled={disabled || loading || hidden}
      activeOpacity={borderless ? activeOpacities.BORDERLESS : activeOpacity}
      // A plain text is too low for a finger.
      hitSlop={borderless ? 8 : undefined}
      accessibilityLabel={accessibilityLabel ?? (loading ? title : undefined)}
      aria-busy={loading}
      aria-hidden={hidden}
      style={[styles.bar, loading && styles.loading, getCustomStyles(FLAGS, props, barStyles), style]}
    >
      {loading && !hidden && <Spinner size="small" color={primaryBtn ? colors.white : colors.oceanGreen} />}
      {!loading && !hidden && content()}
    </Touchable>
  );
});
CustomButton.displayName = 'CustomButton';
