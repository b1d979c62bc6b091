/*
 * Draws the small round badges that sit on an ingredient tile. A whole-pizza portion shows its
 * quantity as a number, and a half shows a picture of the covered side without any quantity. The
 * same picture serves both halves, turned by 180 degrees for the left one. For a whole pizza, any
 * quantity other than 1 appears as "x2".
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE } from '@constants/device';
import { sides } from '@constants/products';
import type { Portion } from '@services/pizza/portions';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** Shows an ingredient's portion. */
export const IngredientQuantityBadge = ({ side, quantity }: Portion) =>
  side === sides.ALL ? (
    <View style={[styles.badge, styles.whole]}>
      <CustomText bold style={styles.number}>
        {quantity === 1 ? '1' : 'x2'}
      </CustomText>
    </View>
  ) : (
    <View style={[styles.badge, styles.half, side === sides.LEFT && styles.turned]}>
      <PictureView source={pictures.badge_side} style={styles.halfPicture} />
    </View>
  );

/**
 * The enlarged touch area makes up for the small circle: 8 points on each side turn a 26-point
 * badge into a 42-point target, and a 33-point one into 49.
 */
export const RemoveIngredientBadge = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable
    aria-label={strings.REMOVE(name)}
    hitSlop={8}
    onPress={onPress}
    style={[styles.badge, styles.remove]}
  >
    <View style={styles.dash} />
  </Touchable>
);

const BADGE_SIZE = IS_SMALL_DEVICE ? 26 : 33;

/**
 * The radius is half the size, which makes each badge a circle. The remove badge places itself in
 * the top left corner of its parent, so it must be rendered directly inside the tile.
 */
const styles = StyleSheet.create({
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
  },
  whole: { backgroundColor: colors.oceanGreen },
  number: { fontSize: 13, lineHeight: 18, color: colors.white },
  half: { backgroundColor: colors.alto },
  turned: { transform: [{ rotate: '180deg' }] },
  halfPicture: { width: BADGE_SIZE, height: BADGE_SIZE },
  remove: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderWidth: 1,
    borderColor: colors.thunderbird,
    backgroundColor: colors.white,
  },
  dash: { width: 12, height: 2, backgroundColor: colors.thunderbird },
});
