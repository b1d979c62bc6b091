import { CustomText } from '@components/CustomText';
import { GiftCardDescription } from '@components/GiftCardDescription';
import { type CartLine, isGiftCardLine } from '@services/models/cart';
import { reduceDuplicates } from '@utils/lists';
import { formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';

interface Props {
  item: CartLine;
}

/** What a line says below its name. Some products have only their name there again. */
const detailsOf = ({ name, variantName, description }: CartLine) =>
  reduceDuplicates([name, variantName, description])
    .slice(1)
    .flatMap(text => text || []);

/** A line of an order with its price. */
export const OrderItemRow = ({ item }: Props) => (
  <View style={styles.row}>
    <View style={styles.description}>
      <CustomText bold style={styles.name}>
        {item.name}
      </CustomText>
      {detailsOf(item).map(detail => (
        <CustomText key={detail} style={styles.detail}>
          {detail}
        </CustomText>
      ))}
      {isGiftCardLine(item) && <GiftCardDescription receiver={item.receiver} />}
    </View>
    <View style={styles.amounts}>
      {item.quantity !== 0 && <CustomText bold>{item.quantity}</CustomText>}
      <CustomText bold style={styles.total}>
        {formatMoney(item.total)}
      </CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 10 },
  description: { flex: 1 },
  name: { fontSize: 17, lineHeight: 22 },
  detail: { fontSize: 13, lineHeight: 18 },
  amounts: { alignItems: 'flex-end', justifyContent: 'space-between' },
  total: { textAlign: 'right' },
});
