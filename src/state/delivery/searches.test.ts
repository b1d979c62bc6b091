import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { loadSharedTexts } from '../../../test/texts';
import { deliveryActions } from './actions';
import { dispatchMethodsSelector, shownChoice } from './dispatchRules';

const { backend, requests } = answerFromBackend();
const place = { latitude: -33.4372, longitude: -70.6506, formattedAddress: 'Av. Principal 100, Santiago' };

beforeAll(loadSharedTexts);

afterEach(() => backend.reset());

const DELIVERY = '/stores/delivery';
const PICK_UP = '/pickup_places/near_me';

test.each([
  [
    'that can’t be looked up is neither missing nor replaced',
    DELIVERY,
    500,
    'kz_delivery',
    ['kz_delivery', undefined],
  ],
  [
    'that is refused is replaced by the nearest',
    DELIVERY,
    { code: 1005 },
    'kz_delivery',
    ['in_store', 'in_store'],
  ],
  ['is as good for fetching', PICK_UP, '<html>', 'in_store', ['in_store', undefined]],
  ['stays while another fails', PICK_UP, '<html>', 'kz_delivery', ['kz_delivery', 'kz_delivery']],
] as const)('a way to the customer %s', async (_, path, body, type, shown) => {
  const app = startApp();
  backend.faults.add('cl', { method: 'GET', path, answer: { status: 500, body } });
  await app.dispatch(deliveryActions.searchAround(place));
  const sections = dispatchMethodsSelector(app.getState());
  const { section, choice } = shownChoice(sections, { type, store: { id: 7 } }) ?? {};
  expect([section?.title, choice?.type]).toEqual(shown);
});

test('whoever fetches orders is offered the nearest store at a new address, and no delivery', async () => {
  const app = startApp();
  await app.dispatch(deliveryActions.searchAround(place));
  const sections = dispatchMethodsSelector(app.getState());
  expect(sections.map(({ title }) => title)).toEqual(['kz_delivery', 'in_store']);
  const { choice } = shownChoice(sections, { type: 'in_store', store: { id: 999 } }) ?? {};
  expect(choice).toBe(sections[1]?.items[0]);
});

test('the map is asked only for an address that lacks its whole text, and makes nobody’s door of a mall', async () => {
  const app = startApp();
  const { latitude, longitude } = place;
  const address = { textAddress: 'Av. Principal 100', latitude, longitude, isPickUpPlace: true } as const;
  const asked = () => requests.filter(({ url }) => url.includes('geocode')).length;
  const whole = { ...address, formattedAddress: place.formattedAddress };
  expect([await app.dispatch(deliveryActions.getLoginAddress(whole)), asked()]).toEqual([true, 0]);
  expect(app.auth().loginAddress).toMatchObject(whole);
  expect([await app.dispatch(deliveryActions.getLoginAddress(address)), asked()]).toEqual([true, 1]);
  expect(app.auth().loginAddress).toMatchObject({
    formattedAddress: expect.stringContaining('Santiago'),
    isPickUpPlace: true,
  });
});
