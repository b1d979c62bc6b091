import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE } from '@constants/device';
import { MAX_NUM_OFFER_VARIANTS } from '@constants/products';
import type { Promotion } from '@services/models/menu';
import { ownTexts } from '@translations/tables';
import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';
import { StyleSheet, View } from 'react-native';
import { PromotionRadioButton } from './PromotionRadioButton';

const strings = ownTexts(
  { chooseYourPromo: 'Elige tu promoción' },
  { chooseYourPromo: 'Escolha a sua promoção' },
);

type Variant = NonNullable<Promotion['variants']>[number];

interface Props {
  promotion: Promotion;
  onChange: (variant: Variant) => void;
}

/** Lets the customer select an offer of a group. */
export const PromotionVariantSelector = ({ promotion, onChange }: Props) => (
  <View role="radiogroup" aria-label={strings.CHOOSE_YOUR_PROMO()}>
    {promotion.variants?.slice(0, MAX_NUM_OFFER_VARIANTS).map(variant => {
      const selected = variant.id === promotion.selectedPromotionVariantId;
      return (
        <Touchable
          key={variant.id}
          role="radio"
          aria-checked={selected}
          onPress={() => onChange(variant)}
          style={styles.row}
        >
          <PromotionRadioButton selected={selected} />
          <CustomText
            secondary={!selected}
            thirdHeadingFont={selected}
            textProps={{ numberOfLines: 1 }}
            style={styles.label}
          >
            {getVariantName(variant)}
          </CustomText>
          <CustomText secondary={!selected} thirdHeadingFont={selected}>
            {formatMoney(variant.price)}
          </CustomText>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: IS_SMALL_DEVICE ? 28 : 36 },
  label: { flex: 1 },
});
