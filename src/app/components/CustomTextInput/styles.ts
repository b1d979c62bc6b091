import { IS_SMALL_DEVICE } from '@constants/device';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { inputText } from '@theme/inputText';
import { scale, verticalScale } from '@theme/scaling';
import { textStyles } from '@theme/textStyles';
import type { ImageStyle } from 'expo-image';
import { StyleSheet } from 'react-native';

export const PLACEHOLDER_COLOR = colors.doveGray;

/** The space for one line of an error below each field. Further lines move the following content down. */
export const ERROR_LINE = fonts.textFieldErrorFont.lineHeight;

export const styles = StyleSheet.create({
  title: { ...textStyles.base, marginTop: 5 },
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    height: verticalScale(42),
    marginBottom: IS_SMALL_DEVICE ? 15 : 30,
  },
  /** Fields with titles are close together, because one line of an error fits between them. */
  titledRow: { height: 36, marginBottom: 12 },
  underline: { borderBottomWidth: 1, borderBottomColor: colors.alto },
  underlineActive: { borderBottomColor: colors.success500 },
  underlineInvalid: { borderBottomColor: colors.red },
  text: {
    ...inputText,
    flex: 1,
    alignSelf: 'stretch',
    marginHorizontal: 0,
    marginBottom: 0,
  },
  error: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    marginTop: verticalScale(3),
  },
  action: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  counter: { ...fonts.avalaibleCharacters, textAlign: 'right' },
});

export const pictureStyles = {
  label: { width: scale(18), height: scale(18), marginRight: 10 },
  labelActive: { tintColor: colors.success500 },
  labelInvalid: { tintColor: colors.red },
  eye: { width: 20, height: 20, marginLeft: 8 },
  delete: { width: 20, height: 20, marginLeft: 8 },
} satisfies Record<string, ImageStyle>;
