import { PointsMultiplier } from '@components/PointsMultiplier';
import { ProductPicture } from '@components/ProductPicture';
import type { Picture } from '@services/models/picture';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCardLook } from './cardLook';

interface Props {
  pictures?: readonly Picture[];
  /** It is in the cart. */
  isSelected: boolean;
  /** How many times over points are earned with it. */
  multiplier?: number | null;
  /** Over the picture, which is blurred under it: why the customer can't have it now. */
  obstacle?: ReactNode;
}

/** What something on the menu looks like. */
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
