import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { ProductPicture } from '@components/ProductPicture';
import { useOfferPrice } from '@components/useOfferPrice';
import type { GroupProduct } from '@services/models/cart';
import type { Offer } from '@services/offer/steps';
import { useAppSelector } from '@state/hooks';
import { offerMonitorSelector } from '@state/offer/selectors';
import { colors } from '@theme/colors';
import { moderateScale } from '@theme/scaling';
import { strings as home } from '@translations/home';
import { formatMoney } from '@utils/money';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '../strings';
import { MonitorRow } from './MonitorRow';

interface Props {
  offer: Offer;
  onRemove: (position: number, pick: GroupProduct) => void;
  onBuyNow: () => unknown;
  onAdd: () => unknown;
  /** Saves the changes of an offer in the cart. It replaces the other two buttons. */
  onModify?: () => unknown;
}

/** The summary of the offer before it is added to the cart. */
export const OfferMonitor = ({ offer, onRemove, onBuyNow, onAdd, onModify }: Props) => {
  const rows = useAppSelector(offerMonitorSelector);
  const price = useOfferPrice();
  const { price: priced, quantity } = useAppSelector(({ offer: current }) => current);
  /** The price that the cart will have, which can be lower than the advertised one. */
  const total = priced * quantity || price.amount;
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const isBusy = isCartBusy || price.isLoading;

  const buttons = () => {
    const button = { large: true, loading: isBusy, style: styles.button };
    if (price.hasFailed) {
      return <DesignSystemButton {...button} primary title={home.TRY_AGAIN()} onPress={price.retry} />;
    }
    if (onModify) {
      return <DesignSystemButton {...button} primary title={strings.MODIFY()} onPress={onModify} />;
    }
    return (
      <>
        <DesignSystemButton
          {...button}
          secondary
          loading={false}
          disabled={isBusy}
          title={strings.BUY_NOW()}
          onPress={onBuyNow}
        />
        <DesignSystemButton {...button} primary title={strings.ADD_TO_CART()} onPress={onAdd} />
      </>
    );
  };

  return (
    <View style={styles.sheet}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ProductPicture pictures={offer.pictures} style={styles.picture} />
        <View style={styles.base}>
          <CustomText bold>{strings.BASE_COMBO_PRICE()}</CustomText>
          <CustomText style={styles.basePrice}>{formatMoney(offer.mainPrice ?? offer.price)}</CustomText>
        </View>
        {rows.map(({ step, position, pick }) => (
          <MonitorRow key={step.id} step={step} pick={pick} onRemove={() => onRemove(position, pick)} />
        ))}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <View style={styles.total}>
          <CustomText subtitle>{strings.TOTAL()}</CustomText>
          {quantity > 1 && <CustomText>{`x${quantity}`}</CustomText>}
          <CustomText subtitle style={styles.amount}>
            {formatMoney(total)}
          </CustomText>
        </View>
        <View style={styles.buttons}>{buttons()}</View>
      </SafeAreaView>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  picture: { height: moderateScale(125), marginBottom: 8, borderRadius: 8 },
  base: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 12 },
  basePrice: { marginRight: 32 },
  footer: { gap: 12, padding: 16, borderTopWidth: 1, borderTopColor: colors.separator },
  total: { flexDirection: 'row', gap: 8 },
  amount: { marginLeft: 'auto' },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
});
