import { WINDOW_WIDTH } from '@constants/device';
import type { Banner } from '@services/models/menu';
import { INSET } from '@theme/cardLook';
import { scale } from '@theme/scaling';
import { ScrollView, StyleSheet } from 'react-native';
import { BannerCard } from './BannerCard';
import { QuickOrderBanner } from './QuickOrderBanner';

const WIDTH = scale(310);
const SINGLE_WIDTH = WINDOW_WIDTH - 2 * INSET;
const GAP = 16;

interface Props {
  /** Opens the quick order; null if the customer has none. */
  onQuickOrder: (() => void) | null;
  banners: readonly Banner[];
  onPress: (banner: Banner) => void;
}

/** A row of banners. */
export const BannerCarousel = ({ onQuickOrder, banners, onPress }: Props) => {
  const shown = banners.filter(({ pictures = [] }) => pictures.length > 0);
  const count = shown.length + (onQuickOrder ? 1 : 0);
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
      {onQuickOrder && <QuickOrderBanner width={width} onPress={onQuickOrder} />}
      {shown.map(banner => (
        <BannerCard key={banner.id} banner={banner} width={width} onPress={onPress} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  /** The row extends to the screen's edges, so that a part of the next banner is visible. */
  carousel: { marginHorizontal: -INSET },
  strip: { gap: GAP, paddingVertical: 8, paddingHorizontal: INSET },
});
