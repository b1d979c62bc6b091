import { ClosedStoreNotice } from '@components/ClosedStoreNotice';
import type { ErrorStateProps } from '@components/ErrorState';
import { LiveRegion } from '@components/LiveRegion';
import { Loader } from '@components/Loader';
import { OutOfCoverageNotice } from '@components/OutOfCoverageNotice';
import { StyleSheet, View } from 'react-native';
import { DispatchMethods } from './index';
import type { DispatchForm } from './useDispatchForm';

interface Props {
  form: DispatchForm;
  /** What the screen says itself where nothing gets there, and its way to another address. */
  notice?: ErrorStateProps;
}

const Outcome = ({ form, notice }: Props) => {
  if (form.isLoading) {
    return (
      <View style={styles.room}>
        <Loader pizzaBox />
      </View>
    );
  }
  if (form.isOutOfReach) return <OutOfCoverageNotice {...notice} />;
  if (form.closedStore) return <ClosedStoreNotice store={form.closedStore} style={styles.room} />;
  return form.chooser && <DispatchMethods {...form.chooser} />;
};

/** What there is to choose for an address, or why there is nothing. */
export const DispatchPanel = (props: Props) => (
  <LiveRegion style={styles.panel}>
    <Outcome {...props} />
  </LiveRegion>
);

const styles = StyleSheet.create({ panel: { flexGrow: 1 }, room: { minHeight: 260 } });
