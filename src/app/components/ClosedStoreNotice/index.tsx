import { CustomText } from '@components/CustomText';
import type { Store } from '@services/models/store';
import { fonts } from '@theme/fonts';
import { strings } from '@translations/stores';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NextOpening } from './NextOpening';

interface Props {
  store: Store;
  style?: StyleProp<ViewStyle>;
}

/** Says that a store is closed, and when it opens. */
export const ClosedStoreNotice = ({ store, style }: Props) => {
  // Many are called "Tienda" themselves.
  const name = store.name.replace(/^(tienda|loja)\s+/i, '');
  return (
    <View style={[styles.notice, style]}>
      <CustomText center style={fonts.closedStoreText}>
        {strings.STORE_IS_CLOSED(name)}
      </CustomText>
      <NextOpening store={store} />
    </View>
  );
};

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 12 },
});
