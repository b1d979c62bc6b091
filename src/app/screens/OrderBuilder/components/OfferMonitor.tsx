import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { PictureView } from '@components/PictureView';
import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import { summaryOf } from '@services/cart/lineTexts';
import { choicesOf, type Offer, type Picks } from '@services/offer/steps';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { moderateScale } from '@theme/scaling';
import { strings as accessibility } from '@translations/accessibility';
import { formatMoney } from '@utils/money';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '../strings';

interface Props {
  offer: Offer;
  picks: Picks;
  price: number;
  isModify: boolean;
  onRemove: (step: number, name: string) => void;
  onBuyNow: () => unknown;
  onAdd: () => unknown;
}

/** The offer as it is put together, before it goes into the cart. */
export const OfferMonitor = ({ offer, picks, price, isModify, onRemove, onBuyNow, onAdd }: Props) => {
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const rows = offer.groups.flatMap((step, index) => {
    const pick = picks[index];
    const chosen = choicesOf(step, pick).find(({ isChosen }) => isChosen);
    return pick ? [{ index, pick, delta: chosen?.product.delta ?? 0 }] : [];
  });
  return (
    <View style={styles.sheet}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ProductPicture pictures={offer.pictures} style={styles.picture} />
        <View style={styles.row}>
          <CustomText bold style={styles.texts}>
            {strings.BASE_COMBO_PRICE()}
          </CustomText>
          <CustomText style={styles.basePrice}>{formatMoney(offer.mainPrice ?? offer.price)}</CustomText>
        </View>
        {rows.map(({ index, pick, delta }) => (
          <View key={index} style={[styles.row, styles.divided]}>
            <View style={styles.texts}>
              <CustomText bold>{pick.name}</CustomText>
              <CustomText secondary>
                {pick.side?.name
                  ? `${strings.SAUCE()} ${pick.side.name}`
                  : summaryOf({ ...pick, quantity: 1 }).join('. ')}
              </CustomText>
            </View>
            <CustomText>{formatMoney(delta)}</CustomText>
            <Touchable
              onPress={() => onRemove(index, pick.name)}
              aria-label={`${accessibility.DELETE_ITEM()} ${pick.name}`}
              hitSlop={10}
            >
              <PictureView source={pictures.row_remove} style={styles.remove} />
            </Touchable>
          </View>
        ))}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <View style={styles.total}>
          <CustomText subtitle>{strings.TOTAL()}</CustomText>
          <CustomText subtitle>{formatMoney(price)}</CustomText>
        </View>
        <View style={styles.buttons}>
          {!isModify && (
            <DesignSystemButton
              large
              secondary
              title={strings.BUY_NOW()}
              disabled={isBusy}
              onPress={onBuyNow}
              style={styles.button}
            />
          )}
          <DesignSystemButton
            large
            primary
            title={isModify ? strings.MODIFY() : strings.ADD_TO_CART()}
            loading={isBusy}
            onPress={onAdd}
            style={styles.button}
          />
        </View>
      </SafeAreaView>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  picture: { height: moderateScale(125), marginBottom: 8, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: colors.separator },
  texts: { flex: 1 },
  basePrice: { marginRight: 32 },
  remove: { width: 20, height: 20 },
  footer: { gap: 12, padding: 16, borderTopWidth: 1, borderTopColor: colors.separator },
  total: { flexDirection: 'row', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
