import { PointsMultiplier } from '@components/PointsMultiplier';
import { ProductPicture } from '@components/ProductPicture';
import type { Picture } from '@services/models/picture';
import { useCardLook } from '@theme/cardLook';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  pictures?: readonly Picture[];
  /** Whether the product is in the cart. */
  isSelected: boolean;
  /** The factor for the points that this product earns. */
  multiplier?: number | null;
  /** An overlay that tells why the product isn't available now. The picture is blurred below it. */
  obstacle?: ReactNode;
}

/** The picture on a card of the menu. */
export const MenuItemPicture = ({ pictures, isSelected, multiplier, obstacle }: Props) => {
  const look = useCardLook();
  return (
    <View style={[styles.area, look.picture]}>
      <ProductPicture
        pictures={pictures}
        blurRadius={obstacle ? BLUR : undefined}
        style={[StyleSheet.absoluteFill, isSelected && styles.faded]}
      />
      {obstacle || <PointsMultiplier factor={multiplier} />}
    </View>
  );
};

const BLUR = 3;

const styles = StyleSheet.create({ area: { overflow: 'hidden' }, faded: { opacity: 0.7 } });
