import type { DispatchChoice, Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { setClock } from '@utils/clock';
import { startApp } from '../../../test/app';
import { answerFromBackend, hoursLater } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { settingsActions } from '../settings/actions';
import { deliveryActions } from './actions';
import { keepTimeOrNot } from './keepTime';
import { getDeliveryDays } from './schedule';

answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(() => setClock());

/** A customer who has scheduled an order for this evening, and whose store is open by now. */
const withATime = async () => {
  setClock(() => hoursLater(0));
  const app = await startShopping();
  await app.dispatch(settingsActions.getOrderSettings());
  const store = app.getState().delivery.selectedStore as Store;
  const [today] = getDeliveryDays(store, 24);
  const schedule = { scheduledDeliveryDay: today, scheduledDeliveryTime: today?.slots[4] } as Schedule;
  app.dispatch(deliveryActions.setDeliveryTime(schedule));
  const confirmed: (string | undefined)[] = [];
  const confirm = (choice: DispatchChoice) =>
    app.dispatch(
      keepTimeOrNot(choice, kept =>
        confirmed.push(kept?.scheduledDeliveryTime.format ?? 'as soon as possible'),
      ),
    );
  return { ...app, store, time: schedule.scheduledDeliveryTime.format, confirm, confirmed };
};

test.each([
  ['onAcceptDialog', true],
  ['onRejectDialog', false],
] as const)('a scheduled time stays if its customer wants that: %s', async (button, isKept) => {
  const { store, time, confirm, confirmed, answer, content } = await withATime();
  confirm({ store, type: 'kz_delivery' });
  expect([confirmed, content().title]).toEqual([[], expect.stringContaining(time)]);
  answer(button);
  expect(confirmed).toEqual([isKept ? time : 'as soon as possible']);
});

test('a time that was picked just before the store opened counts before the confirmed one', async () => {
  const { store, confirm, content, dispatch } = await withATime();
  const [scheduledDeliveryDay] = getDeliveryDays(store, 24);
  const scheduledDeliveryTime = scheduledDeliveryDay?.slots[6];
  dispatch(deliveryActions.setScheduledDelivery({ scheduledDeliveryDay, scheduledDeliveryTime } as Schedule));
  confirm({ store, type: 'kz_delivery' });
  expect(content().title).toContain(scheduledDeliveryTime?.format);
});

test.each<[string, number, (store: Store) => DispatchChoice]>([
  ['for another way of delivery', 0, store => ({ store, type: 'in_store' })],
  ['for another store', 0, store => ({ store: { ...store, id: 8 }, type: 'kz_delivery' })],
  ['once it has passed', 6, store => ({ store, type: 'kz_delivery' })],
])('nobody is asked about a scheduled time %s', async (_, hours, choiceOf) => {
  const { store, confirm, confirmed } = await withATime();
  setClock(() => hoursLater(hours));
  confirm(choiceOf(store));
  expect(confirmed).toEqual(['as soon as possible']);
});

test.each([
  ['while it is still to come', 0, true],
  ['unless it has come', 6, false],
])('a scheduled time outlives the app, %s', async (_, hours, isKept) => {
  const { time } = await withATime();
  setClock(() => hoursLater(hours));
  const app = startApp();
  await app.dispatch(deliveryActions.setUp());
  const { deliveryTime } = app.getState().delivery;
  expect(deliveryTime?.scheduledDeliveryTime.format).toBe(isKept ? time : undefined);
});

test('an order from an open store that takes none for later isn’t scheduled', async () => {
  const { store, confirm, confirmed } = await withATime();
  confirm({ store: { ...store, futureOrdersEnabled: false }, type: 'kz_delivery' });
  expect(confirmed).toEqual(['as soon as possible']);
});
