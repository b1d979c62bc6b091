import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { Store } from '@services/models/store';
import { nextOpening } from '@state/delivery/dispatchRules';
import { colors } from '@theme/colors';
import { getDay } from '@translations/names';
import { strings } from '@translations/stores';
import { now } from '@utils/clock';
import { weekdayOf } from '@utils/dates';
import { StyleSheet, View } from 'react-native';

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
  /** Stands among small texts. */
  isSmall?: boolean;
}

/** When a closed store opens. */
export const NextOpening = ({ store, isSmall }: Props) => {
  const opening = getStoreOpeningTime(store);
  if (!opening) return null;
  return (
    <View style={styles.row}>
      <PictureView source={pictures.closed_store} style={styles.icon} />
      <CustomText secondary={isSmall} thunderbird>
        {opening}
      </CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 16, tintColor: colors.thunderbird },
});
