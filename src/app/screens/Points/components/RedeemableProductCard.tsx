/*
 * Draws one reward as a card of fixed width for a list that scrolls sideways, and exports the
 * distance at which that list must snap. The card decides nothing itself: the parent says whether
 * it is disabled and what a press does.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { ProductPicture } from '@components/ProductPicture';
import { WINDOW_WIDTH } from '@constants/device';
import type { Reward } from '@services/models/loyalty';
import { colors } from '@theme/colors';
import { formatCount } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { rewardTexts } from '../rewardTexts';
import { strings } from '../strings';

/**
 * The width grows with the window but never falls below 250: a window of 390 gives 260, while one
 * of 320 would give about 213 and gets 250.
 */
const WIDTH = Math.max(250, (250 * WINDOW_WIDTH) / 375);
/**
 * Margins of neighbours add up and don't collapse, so the step between cards holds two of them:
 * 260 + 16 = 276.
 */
const MARGIN = 8;

/** The distance from one card to the next. */
export const cardSnapValue = WIDTH + 2 * MARGIN;

interface Props {
  reward: Reward;
  disabled: boolean;
  onRedeem: () => unknown;
}

/** A card for a product that points can buy. */
export const RedeemableProductCard = ({ reward, disabled, onRedeem }: Props) => {
  // The button shows its action and its price as two separate pieces, so redeemLabel gives screen
  // readers one text for both.
  const { title, variantName, description, redeemLabel } = rewardTexts(reward);
  return (
    <View style={styles.card}>
      <View>
        <ProductPicture pictures={reward.pictures} style={styles.picture} />
        <DesignSystemText sHeading>{title}</DesignSystemText>
        <CustomText style={styles.variant}>{variantName}</CustomText>
        <DesignSystemText xxsBody textProps={{ numberOfLines: 2 }} style={styles.description}>
          {description}
        </DesignSystemText>
      </View>
      <DesignSystemButton
        primary
        uppercase
        leftContent={strings.REDEEM()}
        rightContent={`${formatCount(reward.points)} ${strings.POINTS_ABBREVIATION()}`}
        accessibilityLabel={redeemLabel}
        off={disabled}
        onPress={onRedeem}
      >
        <PictureView
          source={pictures.points_redeem}
          style={[styles.icon, disabled && { tintColor: colors.basil400 }]}
        />
      </DesignSystemButton>
    </View>
  );
};

/**
 * The free height goes between the texts and the button, so buttons line up along the row even
 * where a description is shorter than its two lines.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    justifyContent: 'space-between',
    margin: MARGIN,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  picture: { width: '100%', height: 90, marginBottom: 16, borderRadius: 4 },
  variant: { marginBottom: 8 },
  description: { marginBottom: 16 },
  icon: { width: 14, height: 14 },
});
