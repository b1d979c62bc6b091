import { outOfCoverage } from '@components/OutOfCoverageNotice';
import { Separator } from '@components/Separator';
import { StoreCardList } from '@components/StoreCardList';
import { withEmptyState } from '@components/withEmptyState';
import { DELIVERY_TYPES } from '@constants/delivery';
import type { DispatchChoice } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { strings } from '@translations/stores';
import { StyleSheet } from 'react-native';

interface Props {
  stores: readonly Store[];
  chosen: DispatchChoice | null;
  onChoose: (chosen: DispatchChoice) => void;
}

export const Stores = withEmptyState<Props>(
  ({ stores }) => stores.length === 0,
  outOfCoverage,
)(({ stores, chosen, onChoose }) => (
  <>
    <Separator text={strings.AVAILABLE_STORES()} style={styles.heading} />
    <StoreCardList
      label={strings.AVAILABLE_STORES()}
      choices={stores.map(store => ({ store, type: DELIVERY_TYPES.IN_STORE }))}
      selected={chosen}
      hideTime
      onPress={onChoose}
    />
  </>
));

const styles = StyleSheet.create({ heading: { width: '100%', marginVertical: 12 } });
