/*
 * Draws an open ring around a reward's picture, with a coloured arc over a grey one for the share
 * of the price already saved. The arc follows the real balance at once, while the text below
 * counts with the animated one.
 */
import { CustomText } from '@components/CustomText';
import { ProductPicture } from '@components/ProductPicture';
import { Separator } from '@components/Separator';
import { sizeImage } from '@constants/products';
import type { Reward } from '@services/models/loyalty';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { rewardTexts } from '../rewardTexts';
import { strings } from '../strings';

const SIZE = 120;
const STROKE = 10;
/**
 * A stroke is centred on its path, so half of it lies outside the radius: 55 + 5 = 60 just fits
 * the box of 120.
 */
const RADIUS = (SIZE - STROKE) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
/** The arc's length. The ring is open at the bottom. */
const ARC = CIRCUMFERENCE * (300 / 360);
/** The angle at which the arc begins, clockwise from three o'clock. */
const START = 120;

/**
 * The gap is as long as the whole circumference, about 345.6, so a second dash can never appear.
 * The full arc is about 288 long; the missing 60 degrees run from 60 to 120, centred on the
 * bottom.
 */
const arcOf = (length: number) => ({
  cx: SIZE / 2,
  cy: SIZE / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: STROKE,
  strokeLinecap: 'round' as const,
  strokeDasharray: `${length} ${CIRCUMFERENCE}`,
});

interface Props {
  /** The next reward; absent if the store sells nothing for points. */
  reward?: Reward;
  userPoints: number;
  animatedPoints: number;
}

/** A ring that shows how close the customer is to the next reward. */
export const ClosestToRedeemRing = ({ reward, userPoints, animatedPoints }: Props) => {
  // The share is capped at 1 so that the arc can't run into the opening. With 300 points for a
  // reward of 400 it is 0.75, an arc of about 216. A share of 0 draws no arc, since round caps
  // would leave a dot.
  const share = reward ? Math.min(1, userPoints / reward.points) : 0;
  const remaining = reward ? Math.max(0, reward.points - animatedPoints) : 0;
  return (
    <View style={styles.ring}>
      <View>
        <Svg width={SIZE} height={SIZE} style={{ transform: [{ rotate: `${START}deg` }] }}>
          <Circle {...arcOf(ARC)} stroke={colors.dustyGray} />
          {share > 0 && <Circle {...arcOf(ARC * share)} stroke={colors.oceanGreen} />}
        </Svg>
        <View style={styles.middle}>
          <ProductPicture pictures={reward?.pictures} size={sizeImage.SMALL} style={styles.picture} />
        </View>
      </View>
      {reward && (
        <CustomText bold center>
          {rewardTexts(reward).title}
        </CustomText>
      )}
      <CustomText center>
        {remaining > 0 ? strings.REMAINING_POINTS(remaining) : strings.READY_TO_REDEEM()}
      </CustomText>
      <Separator style={styles.separator} />
    </View>
  );
};

const styles = StyleSheet.create({
  ring: { alignItems: 'center', gap: 6, paddingTop: 16 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 60, height: 60, borderRadius: 30 },
  separator: { marginVertical: 20, marginHorizontal: 60 },
});
