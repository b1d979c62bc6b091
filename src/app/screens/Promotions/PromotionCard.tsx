import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { CustomText } from '@components/CustomText';
import { ProductPicture } from '@components/ProductPicture';
import { IS_SMALL_DEVICE, isAndroid, WINDOW_HEIGHT } from '@constants/device';
import { sizeImage } from '@constants/products';
import type { Promotion } from '@services/models/menu';
import { selectComboVariants } from '@services/offer/promotionVariants';
import { promotionsAnalytics } from '@state/analytics/promotions';
import { useAppDispatch } from '@state/hooks';
import { openBuilder } from '@state/offer/open';
import { offerSlice } from '@state/offer/slice';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { strings } from '@translations/menu';
import { getVariantName } from '@utils/variantName';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PromotionVariantSelector } from './PromotionVariantSelector';

export const ITEM_WIDTH = 0.33 * WINDOW_HEIGHT;

interface Props {
  promotion: Promotion;
  position: number;
  isFocused: boolean;
}

export const PromotionCard = ({ promotion, position, isFocused }: Props) => {
  const dispatch = useAppDispatch();
  const { id, name, offerType, variants = [] } = promotion;
  const hasChoice = variants.length > 1;
  const chosen = hasChoice ? selectComboVariants(promotion) : undefined;
  const facts = { name, position, offerType };

  const open = () => {
    const variant = getVariantName(chosen ?? promotion);
    dispatch(promotionsAnalytics.offerPressEvent({ ...facts, variant }));
    const { id: offerId } = selectComboVariants(promotion) ?? promotion;
    dispatch(openBuilder('MakeYourOfferStep', { offerId, title: name }));
  };

  return (
    <View style={[styles.card, isFocused && styles.focused]}>
      <ScrollView>
        <ProductPicture pictures={promotion.pictures} size={sizeImage.LARGE} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText subtitle center style={styles.name}>
            {name}
          </CustomText>
          <CustomText disclaimer center textProps={hasChoice ? { numberOfLines: 2 } : undefined}>
            {promotion.description}
          </CustomText>
          {hasChoice && (
            <PromotionVariantSelector
              promotion={promotion}
              onChange={variant => {
                const label = getVariantName(variant);
                dispatch(promotionsAnalytics.offerVariantChangeEvent({ ...facts, variant: label }));
                dispatch(offerSlice.actions.CHANGE_PROMOTION_VARIANT({ key: id, value: variant.id }));
              }}
            />
          )}
        </View>
      </ScrollView>
      <AnimatedPriceButton
        title={strings.ADD()}
        total={chosen?.price || promotion.price || undefined}
        onPress={open}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: ITEM_WIDTH,
    height: (IS_SMALL_DEVICE && isAndroid ? 0.68 : 0.7) * WINDOW_HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 30,
    backgroundColor: colors.white,
  },
  focused: { borderWidth: 2, borderColor: colors.oceanGreen },
  picture: { width: '100%', aspectRatio: 1 },
  texts: { gap: 4, padding: 12 },
  name: { fontSize: IS_SMALL_DEVICE ? 14 : 17 },
  button: { minHeight: verticalScale(40), marginHorizontal: 12, marginBottom: 12, paddingHorizontal: 14 },
});
