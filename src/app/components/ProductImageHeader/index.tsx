import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { LinearGradient } from '@components/LinearGradient';
import { LoadableImage } from '@components/LoadableImage';
import { MODAL_HEIGHT } from '@components/ModalWrapper/modalSizes';
import { PictureView } from '@components/PictureView';
import { WINDOW_WIDTH } from '@constants/device';
import type { Picture } from '@services/models/picture';
import { colors, gradientLocation1, gradientLocation2 } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';
import { badgeOf } from './badges';

const strings = ownTexts(
  { caloriesPerPortion: 'cal / trozo', portions: 'trozos' },
  { caloriesPerPortion: 'cal / porção', portions: 'porções' },
);

interface Props {
  title: string;
  pictures?: readonly Picture[];
  /** Of the picture to show. */
  category: string;
  foodType?: string;
  nutritionalInfo?: { calories: number; portions: number | string };
}

/** Of the pictures. */
const WIDTH_TO_HEIGHT = 1.25;

/** Of the sheet. On a small phone the picture loses some of its ground, and the choice keeps its room. */
const LARGEST_SHARE = 0.4;

const largeOf = (pictures: readonly Picture[] = [], category: string) =>
  (pictures.find(picture => picture.category === category) ?? pictures[0])?.thumbnails.large;

/** The top of a product's sheet: its picture with its name. What can be chosen scrolls below. */
export const ProductImageHeader = (props: Props) => {
  const { title, nutritionalInfo: facts } = props;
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
        {facts && (
          <View style={styles.row}>
            {facts.calories > 0 && (
              <View style={styles.fact}>
                <Icon name="flame" size={18} color={colors.white} />
                <CustomText style={styles.factText}>
                  {`${facts.calories} ${strings.CALORIES_PER_PORTION()}`}
                </CustomText>
              </View>
            )}
            {Number(facts.portions) > 0 && (
              <View style={styles.fact}>
                <Icon name="pizza-outline" size={18} color={colors.white} />
                <CustomText style={styles.factText}>{`${facts.portions} ${strings.PORTIONS()}`}</CustomText>
              </View>
            )}
          </View>
        )}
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
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  factText: { ...fonts.modalNutritionalInfo, color: colors.white },
});
