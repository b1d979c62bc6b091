import { ClosedStoreNotice } from '@components/ClosedStoreNotice';
import { closedText, openingText } from '@components/ClosedStoreNotice/openingText';
import type { ErrorStateProps } from '@components/ErrorState';
import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { Loader } from '@components/Loader';
import { failureText } from '@components/LoadFailure';
import { OutOfCoverageNotice, outOfCoverage } from '@components/OutOfCoverageNotice';
import { strings } from '@translations/accessibility';
import { getDeliveryType } from '@translations/names';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { DispatchMethods } from './index';
import type { DispatchForm } from './useDispatchForm';

interface Props {
  ref?: Ref<View>;
  form: DispatchForm;
  /** The screen's own message for an address without deliveries, and its button to choose another one. */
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

/** Summarises the panel's content for screen readers. */
const newsOf = ({ form, notice }: Props) => {
  const { isLoading, isOutOfReach, closedStore, chooser } = form;
  if (isLoading) return '';
  if (isOutOfReach) {
    const { title, description } = { ...outOfCoverage(), ...notice };
    return `${title}. ${description ?? ''}`;
  }
  if (closedStore) return `${closedText(closedStore)} ${openingText(closedStore) ?? ''}`;
  if (!chooser?.choice) return chooser ? failureText(chooser.section.failure) : '';
  const { items, title } = chooser.section;
  return items.length > 1 ? strings.STORES(items.length) : (getDeliveryType(title) ?? '');
};

/** Shows the ways of delivery for an address, or why there are none. */
export const DispatchPanel = ({ ref, ...props }: Props) => (
  <View ref={ref} style={styles.panel}>
    <Outcome {...props} />
    <UnseenNews text={newsOf(props)} />
  </View>
);

const styles = StyleSheet.create({ panel: { flexGrow: 1 }, room: { minHeight: 260 } });
