import { CustomText } from '@components/CustomText';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { formatMoney, formatMoneyInText } from '@utils/money';
import { StyleSheet } from 'react-native';
import { SummaryRow } from './SummaryRow';

/** The delivery fee, and the total from which it is free. */
export const PinnedDelivery = () => {
  const delivery = useAppSelector(({ cart }) => cart.prices.delivery);
  const freeFrom = useAppSelector(({ settings }) => settings.settings.minimumValueForFreeDelivery);
  return (
    <>
      <SummaryRow
        label={`${strings.PINNED_DELIVERY()}:`}
        value={delivery ? formatMoney(delivery) : strings.FREE()}
      />
      {Boolean(freeFrom && delivery) && (
        <CustomText center style={styles.free}>
          {`${strings.DELIVERY_FREE().trim()} `}
          <CustomText oceanGreen>{formatMoneyInText(freeFrom)}</CustomText>
        </CustomText>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  free: { marginVertical: 3, padding: 8, borderWidth: 1, borderColor: colors.separator, borderRadius: 4 },
});
