import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { NutritionalTags } from '@components/NutritionalTags';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { isPizza } from '@constants/products';
import type { GroupProduct } from '@services/models/cart';
import { chosenProduct, type OfferStep } from '@services/offer/steps';
import { useAppSelector } from '@state/hooks';
import { surchargeSelector } from '@state/offer/selectors';
import { colors } from '@theme/colors';
import { strings as accessibility } from '@translations/accessibility';
import { formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { choiceText } from '../choiceText';

interface Props {
  step: OfferStep;
  pick: GroupProduct;
  onRemove: () => void;
}

/** A chosen product in the summary, with its surcharge. */
export const MonitorRow = ({ step, pick, onRemove }: Props) => {
  const surcharge = useAppSelector(state => surchargeSelector(state, step));
  const product = chosenProduct(step, pick);
  const tags = (isPizza(pick.menuableType) && product?.menuable.foodType) || [];
  const details = product ? choiceText(product, pick) : '';
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CustomText bold>{pick.name}</CustomText>
        {tags.length > 0 && <NutritionalTags tags={tags} />}
        {details !== '' && <CustomText secondary>{details}</CustomText>}
      </View>
      <CustomText>{formatMoney(surcharge)}</CustomText>
      <Touchable onPress={onRemove} aria-label={`${accessibility.DELETE_ITEM()} ${pick.name}`} hitSlop={10}>
        <PictureView source={pictures.row_remove} style={styles.remove} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  texts: { flex: 1, gap: 4 },
  remove: { width: 20, height: 20 },
});
