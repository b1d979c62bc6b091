import { FadingScrollView } from '@components/FadingScrollView';
import { Separator } from '@components/Separator';
import type { CartLine } from '@services/models/cart';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { OrderItemRow } from './OrderItemRow';

interface Props {
  items: readonly CartLine[];
  /** The maximum height. Longer lists can be scrolled. */
  maxHeight: number;
}

/** The lines of an order. */
export const OrderItems = ({ items, maxHeight }: Props) => (
  <FadingScrollView maxHeight={maxHeight}>
    {items.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: lines can be alike in all but their ingredients
      <Fragment key={index}>
        {index > 0 && <Separator style={styles.separator} />}
        <OrderItemRow item={item} />
      </Fragment>
    ))}
  </FadingScrollView>
);

const styles = StyleSheet.create({
  separator: { width: '80%' },
});
