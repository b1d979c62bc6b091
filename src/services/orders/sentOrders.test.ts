import { type SentOrder, sentOrders } from './sentOrders';

const HOUR = 3_600_000;

afterEach(() => jest.useRealTimers());

test.each([
  ['for now', undefined, [true, false, false]],
  ['for tomorrow', 28, [true, true, false]],
])('an order %s matters until some hours after its time', async (_, hours, expected) => {
  const sentAt = Date.now();
  const scheduledFor = hours && sentAt + hours * HOUR;
  const prices = { items: [], total: 0 };
  const order: SentOrder = {
    sentAt,
    scheduledFor,
    userId: 1,
    isGuest: false,
    prices,
    points: 0,
    wishes: '',
    tries: [],
  };
  await sentOrders.add(order);
  const matters: boolean[] = [];
  for (const later of [2, 30, 48]) {
    jest.useFakeTimers({
      now: sentAt + later * HOUR,
      doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
    });
    matters.push((await sentOrders.get()).length > 0);
  }
  expect(matters).toEqual(expected);
});
