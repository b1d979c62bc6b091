import { CustomText } from '@components/CustomText';
import { colors } from '@theme/colors';
import { getCustomStyles } from '@theme/flagStyles';
import { fonts } from '@theme/fonts';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

const VARIANTS = ['tagDanger', 'tagSuccess'] as const;

interface Props extends Partial<Record<(typeof VARIANTS)[number], boolean>> {
  /** A picture before the texts. */
  icon?: ReactNode;
  text?: string;
  numberOfLines?: number;
  /** A smaller text under the first. */
  descriptiveText?: string;
  tagStyle?: StyleProp<ViewStyle>;
  /** The style of both texts. */
  textTagStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
}

/** A small label in the shape of a pill. */
export const Tag = (props: Props) => {
  const { icon, text = '', descriptiveText = '', tagStyle, textTagStyle, textContainerStyle } = props;
  const { numberOfLines } = props;
  const textColors = getCustomStyles(VARIANTS, props, textStyles);
  return (
    <View style={[styles.pill, getCustomStyles(VARIANTS, props, pillStyles), tagStyle]}>
      {icon}
      <View style={[styles.texts, textContainerStyle]}>
        <CustomText textProps={{ numberOfLines }} style={[fonts.tagFont, textColors, textTagStyle]}>
          {text}
        </CustomText>
        {descriptiveText !== '' && (
          <CustomText style={[styles.description, textColors, textTagStyle]}>{descriptiveText}</CustomText>
        )}
      </View>
    </View>
  );
};

const filled = (color: string): ViewStyle => ({ borderColor: color, backgroundColor: color });

const pillStyles = StyleSheet.create({
  tagDanger: filled(colors.tagDangerBGColor),
  tagSuccess: filled(colors.oceanGreenLight),
});

const textStyles = StyleSheet.create({
  tagDanger: { color: colors.tagDangerTextColor },
  tagSuccess: { color: colors.seaGreen },
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 4,
    minHeight: 26,
    maxWidth: '100%',
    marginRight: 4,
    marginBottom: 4,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colors.doveGray,
    borderRadius: 100,
  },
  texts: { flexShrink: 1 },
  description: { fontSize: 12, lineHeight: 16 },
});
