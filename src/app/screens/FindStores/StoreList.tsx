import { pictures } from '@assets';
import { Separator } from '@components/Separator';
import { StoreInfoCard } from '@components/StoreInfoCard';
import { withEmptyState } from '@components/withEmptyState';
import { DELIVERY_TYPES } from '@constants/delivery';
import type { Store } from '@services/models/store';
import { strings } from '@translations/stores';
import { StyleSheet, View } from 'react-native';

interface Props {
  stores: readonly Store[];
  chosen: Store | null;
  onChoose: (store: Store) => void;
}

export const StoreList = withEmptyState<Props>(
  ({ stores }) => stores.length === 0,
  () => ({
    asset: pictures.ic_location_error,
    title: strings.OUT_OF_COVERAGE_AREA(),
    description: strings.DIRECTION_WRONG(),
    handleError: null,
  }),
)(({ stores, chosen, onChoose }) => (
  <View role="radiogroup" aria-label={strings.AVAILABLE_STORES()}>
    <Separator text={strings.AVAILABLE_STORES()} style={styles.heading} />
    {stores.map((store, index) => (
      <StoreInfoCard
        key={store.id}
        choice={{ store, type: DELIVERY_TYPES.IN_STORE }}
        number={index + 1}
        selected={store.id === chosen?.id}
        hideTime
        onPress={() => onChoose(store)}
      />
    ))}
  </View>
));

const styles = StyleSheet.create({ heading: { width: '100%', marginVertical: 12 } });
