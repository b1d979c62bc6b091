import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import { WINDOW_WIDTH } from '@constants/device';
import type { Banner } from '@services/models/menu';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { ScrollView, StyleSheet, View } from 'react-native';
import { INSET } from '../heights';
import { strings } from '../strings';

const WIDTH = scale(310);
const SINGLE_WIDTH = WINDOW_WIDTH - 2 * INSET;
const GAP = 16;

interface Props {
  /** Leads to the customer's quick order, if there is one. */
  onQuickOrder: (() => void) | null;
  banners: readonly Banner[];
  onPress: (banner: Banner) => void;
}

/** Pictures that lead to what they are about. */
export const BannerCarousel = ({ onQuickOrder, banners, onPress }: Props) => {
  const count = banners.length + (onQuickOrder ? 1 : 0);
  if (count === 0) return null;
  const width = count === 1 ? SINGLE_WIDTH : WIDTH;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      decelerationRate="fast"
      style={styles.carousel}
      contentContainerStyle={styles.strip}
    >
      {onQuickOrder && (
        <Touchable aria-label={strings.QUICK_ORDER()} onPress={onQuickOrder}>
          <PictureView
            source={pictures.placeholder_banner_quickorder}
            contentFit="cover"
            style={[styles.banner, { width, height: width / 2 }]}
          />
          <View style={styles.quickOrder}>
            <CustomText primaryButton>{strings.QUICK_ORDER()}</CustomText>
          </View>
        </Touchable>
      )}
      {banners.map(banner => (
        <Touchable
          key={banner.id}
          aria-label={banner.name}
          disabled={!banner.bannerableId}
          onPress={() => onPress(banner)}
        >
          <ProductPicture pictures={banner.pictures} style={[styles.banner, { width, height: width / 2 }]} />
        </Touchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  /** From edge to edge, so that a part of the next one shows. */
  carousel: { marginHorizontal: -INSET },
  strip: { gap: GAP, paddingVertical: 8, paddingHorizontal: INSET },
  banner: { borderRadius: 6 },
  quickOrder: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.oceanGreenDark,
  },
});
