import { LoadableImage } from '@components/LoadableImage';
import { Touchable } from '@components/Touchable';
import { sizeImage } from '@constants/products';
import type { Banner } from '@services/models/menu';
import { scale } from '@theme/scaling';
import { ScrollView, StyleSheet } from 'react-native';

const WIDTH = scale(310);
const SINGLE_WIDTH = scale(335);
const GAP = 12;

interface Props {
  banners: readonly Banner[];
  onPress: (banner: Banner) => void;
}

/** Pictures that lead to what they are about. */
export const BannerCarousel = ({ banners, onPress }: Props) => {
  if (banners.length === 0) return null;
  const width = banners.length === 1 ? SINGLE_WIDTH : WIDTH;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + GAP}
      decelerationRate="fast"
      contentContainerStyle={styles.strip}
    >
      {banners.map(banner => (
        <Touchable
          key={banner.id}
          aria-label={banner.name}
          disabled={!banner.bannerableId}
          onPress={() => onPress(banner)}
        >
          <LoadableImage
            pictures={banner.pictures}
            thumbnail
            sizeImage={sizeImage.MEDIUM}
            contentFit="cover"
            accessibilityLabel=""
            style={[styles.banner, { width, height: width / 2 }]}
          />
        </Touchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ strip: { gap: GAP, paddingVertical: 8 }, banner: { borderRadius: 6 } });
