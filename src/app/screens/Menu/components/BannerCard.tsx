/*
 * Draws a banner at the width it is given and half as high, so 310 wide means 155 high. A banner
 * without a `bannerableId` is still shown, but can't be pressed, as it has nothing to open.
 */
import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import type { Banner } from '@services/models/menu';
import { StyleSheet } from 'react-native';

interface Props {
  banner: Banner;
  width: number;
  onPress: (banner: Banner) => void;
}

/** A banner, which opens what it advertises. */
export const BannerCard = ({ banner, width, onPress }: Props) => (
  <Touchable aria-label={banner.name} disabled={!banner.bannerableId} onPress={() => onPress(banner)}>
    <ProductPicture pictures={banner.pictures} style={[styles.picture, { width, height: width / 2 }]} />
  </Touchable>
);

const styles = StyleSheet.create({ picture: { borderRadius: 6 } });
