import { CustomText } from '@components/CustomText';
import { LinearGradient } from '@components/LinearGradient';
import { LoadableImage } from '@components/LoadableImage';
import { MODAL_HEIGHT } from '@components/ModalWrapper/modalSizes';
import { PictureView } from '@components/PictureView';
import { WINDOW_WIDTH } from '@constants/device';
import type { Picture } from '@services/models/picture';
import { colors, gradientLocation1, gradientLocation2 } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { StyleSheet, View } from 'react-native';
import { badgeOf } from './badges';
import { NutritionalFacts, type NutritionalFactsProps } from './NutritionalFacts';

interface Props {
  title: string;
  pictures?: readonly Picture[];
  /** Of the picture to show. */
  category: string;
  foodType?: string;
  nutritionalInfo?: Omit<NutritionalFactsProps, 'color'>;
}

/** Of the pictures. */
const WIDTH_TO_HEIGHT = 1.25;

/** Of the sheet. On a small phone the picture loses some of its ground, and the choice keeps its room. */
const LARGEST_SHARE = 0.4;

const largeOf = (pictures: readonly Picture[] = [], category: string) =>
  (pictures.find(picture => picture.category === category) ?? pictures[0])?.thumbnails.large;

/** The top of a product's sheet: its picture with its name. What can be chosen scrolls below. */
export const ProductImageHeader = (props: Props) => {
  const { title, nutritionalInfo } = props;
  const badge = badgeOf(props.foodType);
  return (
    <View style={styles.area}>
      <LoadableImage
        uri={largeOf(props.pictures, props.category)}
        contentFit="cover"
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[colors.transparentBlack, colors.darkGray]}
        locations={[gradientLocation1, gradientLocation2]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.bottom}>
        <View style={styles.row}>
          <CustomText textProps={{ role: 'heading' }} style={styles.title}>
            {title}
          </CustomText>
          {badge && (
            <View style={styles.badge}>
              <PictureView source={badge.icon} style={styles.badgeIcon} />
              <CustomText style={[fonts.NutritionalBadgeText, { color: badge.color }]}>
                {badge.text}
              </CustomText>
            </View>
          )}
        </View>
        {nutritionalInfo && <NutritionalFacts {...nutritionalInfo} color={colors.white} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    height: Math.min(WINDOW_WIDTH / WIDTH_TO_HEIGHT, MODAL_HEIGHT * LARGEST_SHARE),
    justifyContent: 'flex-end',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
  },
  bottom: { gap: 6, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...fonts.modalTitleHeader, flex: 1, color: colors.white },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  badgeIcon: { width: 15, height: 15 },
});
