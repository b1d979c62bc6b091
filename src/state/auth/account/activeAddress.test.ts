import { authService } from '@services/auth';
import { removeUserHeaders } from '@services/http/clients';
import type { Address, SavedAddress } from '@services/models/address';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { loadSharedTexts } from '../../../../test/texts';
import { navigate } from '../../nav/actions';
import { focusedPath } from '../../nav/navigators';
import { authActions } from '../actions';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
  await authService.removeActiveAddress();
  removeUserHeaders();
});

type Choose = (saved: SavedAddress) => Address;

/** Opens the form of a saved address with a flat. `kept` is the address that the next start restores. */
const correcting = async (inUse: Choose, kept = inUse) => {
  await signInBefore('ana@mail.com');
  const app = startApp('Home');
  await app.dispatch(authActions.getUserInfo());
  await app.dispatch(authActions.getUserAddresses());
  const [saved] = app.auth().addresses;
  if (!saved) throw new Error('The sample customer has changed');
  app.dispatch(authActions.setActiveAddress(inUse(saved)));
  await authService.setActiveAddress(kept(saved));
  app.dispatch(navigate({ routeName: 'MyAddresses' }));
  app.dispatch(navigate({ routeName: 'HandleAddress', params: { address: saved } }));
  const { textAddress, formattedAddress: _, ...rest } = saved;
  return {
    ...app,
    kept: () => authService.getActiveAddress(),
    correct: (change: object) =>
      app.dispatch(authActions.updateAddress({ ...rest, address: textAddress, ...change })),
  };
};

const atStore: Choose = () => ({ id: 8, textAddress: 'Tienda 8', latitude: 1, longitude: 1 });
const asSaved: Choose = saved => saved;
// Only the address itself tells: one that was typed has no id, and other fields besides.
const asTyped: Choose = ({ id: _, ...saved }) => ({ ...saved, streetNumber: '100' });
const withNote: Choose = saved => ({ ...saved, dispatchNote: 'Portón verde' });
const nextDoor: Choose = saved => ({ ...saved, apartmentDetails: '5A' });

test.each<[string, Parameters<typeof correcting>, inUse: string | undefined, kept: string]>([
  ['to which orders go', [asTyped], '9C', '9C'],
  ['to which orders go with a note of their own', [withNote], '9C', '9C'],
  ['to which they go again after the next start', [atStore, asSaved], undefined, '9C'],
  ['in the building to which they go', [nextDoor], '5A', '5A'],
])('a saved address %s gets another flat', async (_, addresses, inUse, kept) => {
  const app = await correcting(...addresses);
  const before = app.auth().activeAddress;
  await app.correct({ apartmentDetails: '9C' });
  expect(app.auth().activeAddress).toEqual({ ...before, apartmentDetails: inUse });
  expect(await app.kept()).toMatchObject({ apartmentDetails: kept });
  expect(app.route()).toBe('MyAddresses');
});

test('a saved address to which orders go is moved: the customer is asked before they follow', async () => {
  const app = await correcting(asSaved);
  const before = [app.auth().activeAddress, await app.kept()];
  await app.correct({ address: 'Calle 2', latitude: -33.5 });
  expect(focusedPath(app.getState().nav).at(-1)).toMatchObject({
    name: 'EditAddress',
    params: { address: { textAddress: 'Calle 2', latitude: -33.5 } },
  });
  expect([app.auth().activeAddress, await app.kept()]).toEqual(before);
});

test('who leaves the form of such an address while it is being saved is asked all the same', async () => {
  const app = await correcting(asSaved);
  const saving = app.correct({ address: 'Calle 2', latitude: -33.5 });
  app.dispatch(navigate({ routeName: 'EditAddress' }));
  const onShow = () => focusedPath(app.getState().nav).at(-1);
  const before = onShow()?.key;
  await saving;
  expect(onShow()).toMatchObject({ name: 'EditAddress', params: { address: { textAddress: 'Calle 2' } } });
  // An open screen would keep the former street.
  expect(onShow()?.key).not.toBe(before);
});
