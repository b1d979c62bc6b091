import { CustomText } from '@components/CustomText';
import { LinearGradient } from '@components/LinearGradient';
import { LoadableImage } from '@components/LoadableImage';
import { MODAL_HEIGHT } from '@components/ModalWrapper/modalSizes';
import { WINDOW_WIDTH } from '@constants/device';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { StyleSheet, View } from 'react-native';
import { NutritionalBadge } from './NutritionalBadge';
import { NutritionalFacts, type NutritionalFactsProps } from './NutritionalFacts';

export interface ProductImageHeaderProps {
  title: string;
  image: { uri: string } | null;
  foodType?: string;
  nutritionalInfo?: Omit<NutritionalFactsProps, 'color'>;
}

/** The pictures' ratio of width to height. */
const WIDTH_TO_HEIGHT = 1.25;

/** The picture's maximum share of the sheet's height. It leaves enough space for the options on a small phone. */
const LARGEST_SHARE = 0.4;

export const IMAGE_HEIGHT = Math.min(WINDOW_WIDTH / WIDTH_TO_HEIGHT, MODAL_HEIGHT * LARGEST_SHARE);

/** The top of a product's sheet, with its picture and name. */
export const ProductImageHeader = ({ title, image, foodType, nutritionalInfo }: ProductImageHeaderProps) => (
  <View style={styles.area}>
    <LoadableImage
      uri={image?.uri}
      contentFit="cover"
      contentPosition="top"
      accessibilityLabel=""
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.bottom}>
      <LinearGradient
        colors={[colors.transparentBlack, colors.darkGray]}
        locations={[0, 0.5]}
        style={styles.fade}
      />
      <View style={styles.row}>
        <CustomText textProps={{ role: 'heading' }} style={styles.title}>
          {title}
        </CustomText>
        <NutritionalBadge tag={foodType} />
      </View>
      {nutritionalInfo && <NutritionalFacts {...nutritionalInfo} color={colors.white} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: {
    height: IMAGE_HEIGHT,
    justifyContent: 'flex-end',
  },
  bottom: { gap: 6, padding: 16 },
  // The fade starts above the name, even if the name takes several lines.
  fade: { position: 'absolute', top: -40, bottom: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...fonts.modalTitleHeader, flex: 1, color: colors.white },
});
