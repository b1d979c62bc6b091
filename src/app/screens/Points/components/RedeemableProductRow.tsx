/*
 * Draws one reward as a full-width row: a round picture, its texts with the price in points, and a
 * redeem button below. Like the card for the sideways list, it takes its wording from rewardTexts
 * and leaves to the parent whether it is disabled and what a press does.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { ProductPicture } from '@components/ProductPicture';
import { sizeImage } from '@constants/products';
import type { Reward } from '@services/models/loyalty';
import { colors } from '@theme/colors';
import { formatCount } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { rewardTexts } from '../rewardTexts';
import { strings } from '../strings';

interface Props {
  reward: Reward;
  disabled: boolean;
  onRedeem: () => unknown;
}

/** A row for a product that points can buy. */
export const RedeemableProductRow = ({ reward, disabled, onRedeem }: Props) => {
  const { title, variantName, description, redeemLabel } = rewardTexts(reward);
  // The star and the number share this colour, so that they read as one price. In a disabled row
  // they turn grey and are also faded with the rest of the line; the button stands outside that
  // line and gets the disabled state itself.
  const tint = disabled ? colors.doveGray : colors.seaGreen;
  return (
    <View style={styles.row}>
      <View style={[styles.line, disabled && styles.faded]}>
        <ProductPicture pictures={reward.pictures} size={sizeImage.SMALL} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <DesignSystemText sHeading style={styles.title}>
              {title}
            </DesignSystemText>
            <PictureView source={pictures.star_points} style={[styles.star, { tintColor: tint }]} />
            <CustomText bold style={{ color: tint }}>
              {formatCount(reward.points)}
            </CustomText>
          </View>
          <CustomText>{variantName}</CustomText>
          <DesignSystemText xxsBody>{description}</DesignSystemText>
        </View>
      </View>
      <DesignSystemButton
        primary
        title={strings.REDEEM()}
        accessibilityLabel={redeemLabel}
        disabled={disabled}
        onPress={onRedeem}
        style={styles.button}
      />
    </View>
  );
};

/**
 * The texts take the width that the picture leaves, so long ones wrap inside the row. Within the
 * heading the title takes the free room and pushes the star and the price to the right edge. The
 * picture's radius is half its side, which makes it a circle; change both together.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 12 },
  line: { flexDirection: 'row', gap: 12 },
  faded: { opacity: 0.5 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
  star: { width: 16, height: 16 },
  button: { alignSelf: 'flex-end' },
});
