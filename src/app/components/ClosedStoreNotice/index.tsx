import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { Store } from '@services/models/store';
import { nextOpening } from '@state/delivery/dispatchRules';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { getDay } from '@translations/names';
import { strings } from '@translations/stores';
import { now } from '@utils/clock';
import { weekdayOf } from '@utils/dates';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const getStoreOpeningTime = (store: Store) => {
  const today = now().getDay();
  const opening = nextOpening(store, today);
  if (!opening) return undefined;
  const { time, days } = opening;
  if (days === 0) return strings.OPEN_TIME(time);
  return days === 1
    ? strings.OPEN_TOMORROW_TIME(time)
    : strings.OPEN_DAY_TIME(getDay(weekdayOf((today + days) % 7))?.toLowerCase(), time);
};

interface Props {
  store: Store;
  style?: StyleProp<ViewStyle>;
}

/** Says that a store is closed, and when it opens. */
export const ClosedStoreNotice = ({ store, style }: Props) => {
  const opening = getStoreOpeningTime(store);
  // Many are called "Tienda" themselves.
  const name = store.name.replace(/^(tienda|loja)\s+/i, '');
  return (
    <View style={[styles.notice, style]}>
      <CustomText center style={fonts.closedStoreText}>
        {strings.STORE_IS_CLOSED(name)}
      </CustomText>
      {opening && (
        <View style={styles.row}>
          <PictureView source={pictures.closed_store} style={styles.icon} />
          <CustomText thunderbird>{opening}</CustomText>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16, tintColor: colors.thunderbird },
});
