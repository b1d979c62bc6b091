import { TextView, type TextViewProps } from '@components/TextView';
import type { ScaleColor } from '@theme/colors';
import { buildCustomStyles } from '@theme/flagStyles';
import type { ScaleFont } from '@theme/fonts';
import {
  DEFAULT_COLORS,
  DEFAULT_FONTS,
  designSystemTextStyles as styles,
  type TextVariant,
  VARIANTS,
} from './styles';

type Flag = ScaleFont | ScaleColor | TextVariant;

type DesignSystemTextProps = TextViewProps & { [name in Flag]?: boolean };

/**
 * The text of the design system. Its font, colour and variant flags apply in this order; within a group the last one
 * counts.
 */
export const DesignSystemText = ({
  children,
  style,
  onPress,
  animated,
  textProps,
  ...flags
}: DesignSystemTextProps) => {
  const look = {
    ...styles.defaultText,
    ...buildCustomStyles(DEFAULT_FONTS, flags, styles),
    ...buildCustomStyles(DEFAULT_COLORS, flags, styles),
    ...buildCustomStyles(VARIANTS, flags, styles, 'Text'),
  };
  return (
    <TextView
      animated={animated}
      textProps={{ suppressHighlighting: true, ...textProps }}
      onPress={onPress}
      style={[look, style]}
    >
      {children}
    </TextView>
  );
};
