import { Separator } from '@components/Separator';
import type { CartLine } from '@services/models/cart';
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OrderItemRow } from './OrderItemRow';

interface Props {
  items: readonly CartLine[];
  /** What doesn't fit into it is scrolled to. */
  maxHeight: number;
}

/** The lines of an order. */
export const OrderItems = ({ items, maxHeight }: Props) => (
  <ScrollView style={[styles.list, { maxHeight }]}>
    {items.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: lines can be alike in all but their ingredients
      <Fragment key={index}>
        {index > 0 && <Separator style={styles.separator} />}
        <OrderItemRow item={item} />
      </Fragment>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, width: '100%' },
  separator: { width: '80%' },
});
