import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { CustomText } from '@components/CustomText';
import { ProductPicture } from '@components/ProductPicture';
import { RadioOption } from '@components/RadioOption';
import { sizeImage } from '@constants/products';
import type { Promotion } from '@services/models/menu';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { useAppDispatch } from '@state/hooks';
import { openBuilder } from '@state/offer/open';
import { offerSlice } from '@state/offer/slice';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { formatMoney } from '@utils/money';
import { ScrollView, StyleSheet, View } from 'react-native';

/** How many promotions of a group a card lets the customer choose from. */
const MOST_VARIANTS = 3;

const labelOf = ({ dropdownText, name }: Pick<Promotion, 'dropdownText' | 'name'>) => dropdownText || name;

interface Props {
  promotion: Promotion;
  position: number;
  isFocused: boolean;
  width: number;
}

export const PromotionCard = ({ promotion, position, isFocused, width }: Props) => {
  const dispatch = useAppDispatch();
  const { id, name, offerType, variants = [], selectedPromotionVariantId } = promotion;
  const hasChoice = variants.length > 1;
  const chosen = variants.find(variant => variant.id === selectedPromotionVariantId);
  const price = (hasChoice && chosen?.price) || promotion.price;
  const facts = { currentRoute: 'Promotions', type: 'Offer', name, position, offerType };

  const choose = (variant: NonNullable<typeof chosen>) => {
    dispatch(logEvent(EVENTS.CHANGE_OFFER_VARIANT({ ...facts, variant: labelOf(variant) })));
    dispatch(offerSlice.actions.CHANGE_PROMOTION_VARIANT({ key: id, value: variant.id }));
  };

  const open = () => {
    const variant = labelOf((hasChoice && chosen) || promotion);
    dispatch(logEvent(EVENTS.PRESS_OFFER({ ...facts, variant })));
    const offerId = (variants.length > 0 && selectedPromotionVariantId) || id;
    dispatch(openBuilder('MakeYourOfferStep', { offerId, title: name }));
  };

  return (
    <View style={[styles.card, { width }, isFocused && styles.focused]}>
      <ScrollView contentContainerStyle={styles.content}>
        <ProductPicture pictures={promotion.pictures} size={sizeImage.LARGE} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText bold center>
            {name}
          </CustomText>
          <CustomText disclaimer center textProps={hasChoice ? { numberOfLines: 2 } : undefined}>
            {promotion.description}
          </CustomText>
          {hasChoice && (
            <View role="radiogroup" aria-label={name} style={styles.variants}>
              {variants.slice(0, MOST_VARIANTS).map(variant => (
                <RadioOption
                  key={variant.id}
                  title={labelOf(variant)}
                  detail={formatMoney(variant.price)}
                  selected={variant === chosen}
                  onPress={() => choose(variant)}
                />
              ))}
            </View>
          )}
        </View>
      </ScrollView>
      <AnimatedPriceButton
        title={strings.ADD_BY_SHORT()}
        total={price || undefined}
        onPress={open}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 30,
    backgroundColor: colors.white,
  },
  focused: { borderColor: colors.oceanGreen },
  content: { paddingBottom: 12 },
  picture: { width: '100%', aspectRatio: 1 },
  texts: { gap: 8, padding: 16 },
  variants: { gap: 8 },
  button: { margin: 16 },
});
