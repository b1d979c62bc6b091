import { OutOfCoverageNotice } from '@components/OutOfCoverageNotice';
import { ScheduledDeliveryPicker } from '@components/ScheduledDeliveryPicker';
import { StoreCardList } from '@components/StoreCardList';
import { WEEKDAYS } from '@constants/days';
import type { DispatchChoice, PublicSpace, Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { settingsActions } from '@state/settings/actions';
import { store as appStore } from '@state/store';
import { useState } from 'react';

const evenings = [{ openingTime: '2000-01-01T19:00:00.000Z', closingTime: '2000-01-01T23:00:00.000Z' }];

const store = {
  id: 1,
  name: 'Bellavista',
  textAddress: 'Pío Nono 200',
  pickUpWaitTime: 20,
  deliveryWaitTime: 40,
  open: false,
  businessHours: Object.fromEntries(WEEKDAYS.map(day => [day, evenings])),
} as unknown as Store;

const square = {
  id: 1,
  name: 'Plaza Ñuñoa',
  textAddress: 'Avenida Irarrázaval 3550, frente al teatro',
  stores: [store],
} as unknown as PublicSpace;

const places: readonly DispatchChoice[] = [
  { store, type: 'in_store' },
  { store: square, type: 'hotspot' },
  { store: { ...square, id: 2, name: 'Parque Bustamante' }, type: 'ziduruvar' },
];

const delivery: DispatchChoice = { store, type: 'kz_delivery' };

const press = () => undefined;

const Places = () => {
  const [chosen, setChosen] = useState(places[1] ?? null);
  return <StoreCardList choices={places} selected={chosen} onPress={setChosen} onOpenMap={press} />;
};

const Later = () => {
  const [schedule, setSchedule] = useState<Schedule | null>(null);
  return (
    <ScheduledDeliveryPicker
      store={store}
      schedule={schedule}
      onSchedule={setSchedule}
      showError={!schedule}
    />
  );
};

// How far ahead orders can be scheduled.
appStore.dispatch(settingsActions.getOrderSettings());

export const examples = {
  'Where an order can be fetched': Places,
  'Brought to an address': () => (
    <StoreCardList choices={[delivery]} selected={delivery} address="Merced 30" onPress={press} />
  ),
  'An address that lacks its number': () => (
    <StoreCardList choices={[delivery]} selected={delivery} address="Merced" needsAddress onPress={press} />
  ),
  'A closed store that delivers later': Later,
  'No store near the address': () => <OutOfCoverageNotice />,
};
