import { CustomText, type CustomTextProps } from '@components/CustomText';
import { Touchable, type TouchableProps } from '@components/Touchable';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends Omit<TouchableProps, 'children'> {
  role: 'checkbox' | 'radio';
  title?: string;
  titleProps?: CustomTextProps;
  /** The text below the title. An empty one takes up the same height. */
  detail?: string;
  selected: boolean;
  disabled?: boolean;
  /** Whether presses are ignored without a change of the look. */
  paused?: boolean;
  /** Elements before the title. */
  children?: ReactNode;
  /** Whether the title is below these elements. */
  upright?: boolean;
}

/** A tile that can be selected. */
export const CheckboxTile = (props: Props) => {
  const {
    title,
    titleProps,
    detail,
    selected,
    disabled = false,
    paused = false,
    children,
    upright = false,
    ...touchable
  } = props;
  const color = selected && { color: colors.seaGreen };
  return (
    <Touchable
      {...touchable}
      disabled={disabled || paused}
      aria-checked={selected}
      style={[
        styles.box,
        upright && styles.upright,
        upright && detail !== undefined && styles.fromTop,
        selected && styles.selected,
        disabled && (upright ? styles.faded : styles.disabled),
        touchable.style,
      ]}
    >
      {children}
      <View style={styles.texts}>
        <CustomText dividerSmall tundora center {...titleProps} style={[color, titleProps?.style]}>
          {title}
        </CustomText>
        {detail !== undefined && (
          <CustomText delta doveGray center style={[styles.detail, color]}>
            {detail}
          </CustomText>
        )}
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  upright: {
    flexDirection: 'column',
    gap: 2,
    minHeight: 52,
    paddingHorizontal: 4,
    borderColor: colors.dustyGray,
  },
  // The pictures and titles of a row start at the same height, even if some titles are longer.
  fromTop: { justifyContent: 'flex-start' },
  // The negative margin compensates for the thicker border.
  selected: { margin: -1, borderWidth: 2, borderColor: colors.oceanGreen },
  disabled: { backgroundColor: colors.alto },
  faded: { opacity: 0.4 },
  texts: { flexShrink: 1, maxWidth: '100%' },
  detail: { minHeight: fonts.deltaFont.lineHeight },
});
