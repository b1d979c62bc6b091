/*
 * Draws the banner of the help pages: a background picture, two lines of text and the search
 * field. The search props pass through unchanged, so the page around the header decides when
 * results are visible. The picture comes first and fills the banner absolutely, so the texts and
 * the field appear on top of it.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';
import { HelpSearch, type HelpSearchProps } from './HelpSearch';
import { strings } from './strings';

/** The header of all help pages. */
export const HelpHeader = (search: HelpSearchProps) => (
  <View style={styles.banner}>
    <PictureView source={pictures.img_help_input_bg} contentFit="cover" style={StyleSheet.absoluteFill} />
    <CustomText center style={styles.text}>
      {strings.TITLE()}
    </CustomText>
    <CustomText title center style={styles.text}>
      {strings.SUBTITLE()}
    </CustomText>
    <HelpSearch {...search} />
  </View>
);

const styles = StyleSheet.create({
  /** The search results cover the following content. */
  banner: {
    zIndex: 1,
    minHeight: verticalScale(170),
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
  },
  text: { color: colors.white },
});
