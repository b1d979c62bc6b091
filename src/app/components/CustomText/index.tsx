import { TextView, type TextViewProps } from '@components/TextView';
import { getCustomStyles } from '@theme/flagStyles';
import { type TextVariant, textStyles, textVariants } from '@theme/textStyles';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

const COLORS = ['thunderbird', 'emperor', 'boulder', 'doveGray', 'tundora', 'oceanGreen'] as const;
const COLOR_PREFIX = 'Color';

type Flag = TextVariant | (typeof COLORS)[number];

export type CustomTextProps = TextViewProps & { [name in Flag]?: boolean };

/**
 * The older one of the two texts. Flags choose its style. If two contradict each other, the later one in `textVariants`
 * counts, and a colour flag takes precedence over all. New screens use `DesignSystemText`.
 */
export const CustomText = memo(
  ({ children, style, onPress, animated, textProps, ...flags }: CustomTextProps) => (
    <TextView
      animated={animated}
      textProps={textProps}
      onPress={onPress}
      style={[
        textStyles.base,
        getCustomStyles(textVariants, flags, textStyles),
        getCustomStyles(COLORS, flags, textStyles, COLOR_PREFIX),
        flags.link && onPress && styles.link,
        style,
      ]}
    >
      {children}
    </TextView>
  ),
);
CustomText.displayName = 'CustomText';

const styles = StyleSheet.create({
  // The padding enlarges the area for a finger.
  link: { paddingVertical: 11, marginVertical: -11 },
});
