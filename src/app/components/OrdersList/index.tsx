/*
 * Wraps a FlatList of orders in a loading state and gives it the keys, colours and spacing that
 * order lists share.
 */
import { CART_BUTTON_HEIGHT } from '@components/CheckOrderBar';
import { LoadingWrapper } from '@components/LoadingWrapper';
import { TABBAR_WITH_NOTCH_HEIGHT } from '@constants/device';
import type { Order } from '@services/models/order';
import { colors } from '@theme/colors';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

/**
 * The remaining props are spread after the defaults, so a given style or contentContainerStyle
 * replaces the one here entirely instead of being merged with it.
 */
interface Props extends Omit<FlatListProps<Order>, 'keyExtractor'> {
  loading: boolean;
  /** Whether the list has loaded before, so that it stays visible during later loads. */
  hasLoaded: boolean;
}

/** A list of the customer's orders. */
export const OrdersList = ({ loading, hasLoaded, ...list }: Props) => (
  <LoadingWrapper loading={loading} refreshed={hasLoaded}>
    <FlatList
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      {...list}
    />
  </LoadingWrapper>
);

/**
 * The bottom padding lets the last order scroll clear of the tab bar and the cart button.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.wildSand },
  content: { paddingTop: 12, paddingBottom: TABBAR_WITH_NOTCH_HEIGHT + CART_BUTTON_HEIGHT + 10 },
});
