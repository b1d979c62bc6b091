import { pictures } from '@assets';
import { ClosedStoreNotice } from '@components/ClosedStoreNotice';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { strings } from '@translations/stores';
import { StyleSheet, View } from 'react-native';
import { DispatchMethods } from './index';
import type { DispatchForm } from './useDispatchForm';

interface Props {
  form: DispatchForm;
  /** Why nothing gets there. */
  outOfReachText?: string;
  /** The way to another address, where this screen has one. */
  modifyText?: string;
  onModify?: () => void;
}

/** What there is to choose for an address, or why there is nothing. */
export const DispatchPanel = ({ form, outOfReachText, modifyText, onModify }: Props) => {
  if (form.isLoading) {
    return (
      <View style={styles.room}>
        <Loader pizzaBox />
      </View>
    );
  }
  if (form.isOutOfReach) {
    return (
      <ErrorState
        asset={pictures.ic_location_error}
        title={strings.OUT_OF_COVERAGE_AREA()}
        description={outOfReachText ?? strings.DIRECTION_WRONG()}
        acceptText={modifyText}
        handleError={onModify ?? null}
      />
    );
  }
  if (form.closedStore) return <ClosedStoreNotice store={form.closedStore} style={styles.room} />;
  return form.chooser && <DispatchMethods {...form.chooser} />;
};

const styles = StyleSheet.create({ room: { minHeight: 260 } });
