/*
 * Stacks the sentence that a store is closed above its next opening. Neither part checks that the
 * store is in fact closed, so whoever renders the notice must decide that.
 */
import { CustomText } from '@components/CustomText';
import type { Store } from '@services/models/store';
import { fonts } from '@theme/fonts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NextOpening } from './NextOpening';
import { closedText } from './openingText';

interface Props {
  store: Store;
  /**
   * Comes after the notice's own style, so it can override the padding and alignment.
   */
  style?: StyleProp<ViewStyle>;
}

/** Says that a store is closed, and when it opens. */
export const ClosedStoreNotice = ({ store, style }: Props) => (
  <View style={[styles.notice, style]}>
    <CustomText center style={fonts.closedStoreText}>
      {closedText(store)}
    </CustomText>
    <NextOpening store={store} />
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 12 },
});
