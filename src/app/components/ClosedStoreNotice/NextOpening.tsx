/*
 * Puts an icon beside the sentence from `openingText`, or renders nothing at all if there is no
 * next opening to tell of.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { Store } from '@services/models/store';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { openingText } from './openingText';

interface Props {
  store: Store;
  /** Whether the text has the size of small print. */
  isSmall?: boolean;
}

/** Shows when a closed store opens. */
export const NextOpening = ({ store, isSmall }: Props) => {
  // The sentence depends on the current day and is worked out during rendering, so it only changes
  // when something renders this component again.
  const opening = openingText(store);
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
