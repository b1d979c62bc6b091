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

/** Flags that the button has no use for style its label. */
interface CustomButtonProps extends Omit<CustomTextProps, 'onPress' | 'style' | 'title'> {
  onPress: (event: GestureResponderEvent) => unknown;
  title?: string;
  /** The label when there is no title. */
  children?: ReactNode;
  /** What a screen reader says; needed where the button shows no text. */
  accessibilityLabel?: string;
  /** Stands before the label. */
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
  /** The main action. */
  primaryBtn?: boolean;
  /** Outlined. */
  secondaryBtn?: boolean;
  /** Bare text. */
  borderless?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Keeps its place, but shows nothing. */
  hidden?: boolean;
}

/** The older of the two buttons: a bar. */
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
      // Bare text is too low for a finger.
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
