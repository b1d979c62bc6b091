import { INVITED_USER_ID } from '@constants/users';
import { authService } from '@services/auth';
import { removeUserHeaders } from '@services/http/clients';
import { type ApiResponse, mapData } from '@services/http/response';
import { waitFor } from '@testing-library/react-native';
import { strings } from '@translations/home';
import type { Company as ServedCompany } from '@wire/users';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { loadSharedTexts } from '../../../../test/texts';
import { deliveryActions } from '../../delivery/actions';
import { navigate } from '../../nav/actions';
import { paymentActions } from '../../payment/actions';
import { paymentMethodSelector } from '../../payment/selectors';
import { authActions } from '../actions';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
  removeUserHeaders();
});

const ana = async () => {
  await signInBefore('ana@mail.com');
  const app = startApp('Home');
  await app.dispatch(authActions.getUserInfo());
  return app;
};

const place = { latitude: -33.4, longitude: -70.6 };

/** Processes the next request with this method, but loses its answer. */
const loseAnswer = (method: string) => {
  const mock = jest.mocked(globalThis.fetch);
  const answer = mock.getMockImplementation() as typeof fetch;
  mock.mockImplementation(async (input, init) => {
    const response = await answer(input, init);
    if (init?.method !== method) return response;
    mock.mockImplementation(answer);
    return new Response(null, { status: 502 });
  });
};

describe('saved addresses', () => {
  const withAddresses = async () => {
    const app = await ana();
    await app.dispatch(authActions.getUserAddresses());
    app.dispatch(navigate({ routeName: 'HandleAddress' }));
    return app;
  };

  test('end with the one last saved, and leave its kind to no other', async () => {
    const app = await withAddresses();
    const [free] = app.auth().enabledAddressKinds;
    const [first] = app.auth().addresses;
    if (!free || !first) throw new Error('The sample customer has changed');
    await app.dispatch(authActions.createAddress({ address: 'Calle 1', kind: free, ...place }));
    expect([app.route(), app.auth().enabledAddressKinds]).toEqual(['Menu', []]);
    expect(app.auth().currentUser?.address).toMatchObject({ textAddress: 'Calle 1' });

    await app.dispatch(
      authActions.updateAddress({ id: first.id, address: 'Calle 2', kind: first.kind, ...place }),
    );
    expect(
      app
        .auth()
        .addresses.map(({ textAddress }) => textAddress)
        .slice(-2),
    ).toEqual(['Calle 1', 'Calle 2']);

    await app.dispatch(authActions.deleteAddress(first));
    expect(app.auth().enabledAddressKinds).toEqual([first.kind]);
    expect(app.auth().addresses).toHaveLength(3);
  });

  test('stay when the backend refuses a change, which is told', async () => {
    const app = await withAddresses();
    const before = app.auth().addresses;
    backend.faults.add('cl', { method: 'DELETE', path: '/addresses/*', answer: { status: 500 } });
    await app.dispatch(authActions.deleteAddress({ id: before[0]?.id ?? 0 }));
    await waitFor(() => expect(app.message()).toBe(strings.E9002()));
    expect(app.auth().addresses).toEqual(before);
  });

  test('are as the backend has them when its answer is lost', async () => {
    const app = await withAddresses();
    const [kind = 'other'] = app.auth().enabledAddressKinds;
    const before = app.auth().addresses;
    loseAnswer('POST');
    await app.dispatch(authActions.createAddress({ address: 'Calle 1', kind, ...place }));
    expect([app.route(), app.message()]).toEqual(['Menu', undefined]);
    expect(app.auth().addresses.slice(0, -1)).toEqual(before);
    expect(app.auth().addresses.at(-1)).toMatchObject({ textAddress: 'Calle 1' });

    loseAnswer('DELETE');
    await app.dispatch(authActions.deleteAddress({ id: app.auth().addresses.at(-1)?.id ?? 0 }));
    await waitFor(() => expect(app.auth().addresses).toEqual(before));
    expect([app.auth().enabledAddressKinds, app.message()]).toEqual([[kind], undefined]);
  });

  test('aren’t among the recent ones', async () => {
    const app = await withAddresses();
    const [saved] = app.auth().addresses;
    if (saved) app.dispatch(authActions.setActiveAddress(saved));
    app.dispatch(authActions.setActiveAddress({ textAddress: 'Calle 3', ...place }));
    await waitFor(() => expect(app.auth().recentAddresses).toHaveLength(1));
    expect(app.auth().recentAddresses).toMatchObject([{ textAddress: 'Calle 3' }]);
  });
});

describe('a saved card', () => {
  test('that is deleted no longer pays', async () => {
    const app = await ana();
    const chosen = () => paymentMethodSelector(app.getState())?.card;
    await app.dispatch(deliveryActions.setUp());
    await app.dispatch(authActions.getCards());
    const [card, other] = app.auth().cards;
    app.dispatch(paymentActions.updatePaymentMethod(`oneclick${card?.id}`));
    expect(chosen()).toBe(card);
    await app.dispatch(authActions.deleteCard({ id: card?.id ?? 0 }));
    await app.dispatch(authActions.getCards());
    expect([app.auth().cards, chosen()]).toEqual([[other], undefined]);
  });

  test('comes back when it can’t be deleted', async () => {
    const app = await ana();
    await app.dispatch(authActions.getCards());
    const { cards } = app.auth();
    backend.faults.add('cl', { method: 'DELETE', path: '/users/cards/*/*', answer: { status: 500 } });
    const deletion = app.dispatch(authActions.deleteCard({ id: cards[0]?.id ?? 0 }));
    expect(app.auth().cards).toEqual(cards.slice(1));
    await deletion;
    await waitFor(() => expect(app.message()).toBe(strings.E9002()));
    expect(app.auth().cards).toEqual(cards);
  });

  test('is gone when only the answer to its deletion was lost', async () => {
    const app = await ana();
    await app.dispatch(authActions.getCards());
    const [card, ...others] = app.auth().cards;
    const id = card?.id ?? 0;
    await authService.deleteCard(id);
    backend.faults.add('cl', { method: 'DELETE', path: '/users/cards/*/*', answer: { status: 502 } });
    await app.dispatch(authActions.deleteCard({ id }));
    expect([app.auth().cards, app.message()]).toEqual([others, undefined]);
  });
});

describe('a new card', () => {
  const adding = async () => {
    const app = await ana();
    app.dispatch(navigate({ routeName: 'CardAddition' }));
    return app;
  };

  test('pays from now on', async () => {
    const app = await adding();
    await app.dispatch(authActions.addPowertrazCard());
    await waitFor(() => expect(app.auth().cards).toHaveLength(2));
    const newest = app.auth().cards.at(-1)?.id;
    expect(app.getState().payment.paymentMethod).toBe(`oneclick${newest}`);
  });

  test('doesn’t pay if another method is chosen while it is being saved', async () => {
    const app = await adding();
    const saving = app.dispatch(authActions.addPowertrazCard());
    app.dispatch(paymentActions.updatePaymentMethod('cash'));
    await saving;
    expect([app.auth().cards.length, app.getState().payment.paymentMethod]).toEqual([2, 'cash']);
  });

  test('is found when only its answer was lost, though it takes a while to be saved', async () => {
    const app = await adding();
    const before = await authService.getCards();
    const card = { id: 99, last_digits: '4444', kind: 'Visa' as const };
    await app.dispatch(authActions.getCards());
    jest
      .spyOn(authService, 'createCardInscription')
      .mockResolvedValueOnce({ ok: false, problem: 'NETWORK_ERROR' });
    jest
      .spyOn(authService, 'getCards')
      .mockResolvedValueOnce(before)
      .mockResolvedValueOnce(mapData(before, cards => [...cards, card]));
    await app.dispatch(authActions.addPowertrazCard());
    expect(app.getState().payment.paymentMethod).toBe('oneclick99');
    expect(app.message()).toBeUndefined();
  });

  test('that the bank’s page can’t be had for is given up', async () => {
    const path = '/users/cards/oneclick/init_inscription';
    backend.faults.add('cl', { method: 'POST', path, answer: { status: 500 } });
    const app = await adding();
    await app.dispatch(authActions.createCardInscription());
    expect([app.route(), app.message()]).toEqual(['Menu', strings.TIMEOUT_CARD_ERROR()]);
    app.dispatch(authActions.cleanCardInscription());
    expect(app.auth().cardInscriptionLoading).toBe(false);
  });
});

test('a company is saved with the name of its kind of number; then its form is closed', async () => {
  // Chile has no bills for companies.
  const accepted: ApiResponse<never[]> = { ok: true, status: 200, data: [] };
  const createCompany = jest.spyOn(authService, 'createCompany').mockResolvedValueOnce(accepted);
  const app = await ana();
  app.dispatch(navigate({ routeName: 'CompanyForm' }));
  const company = {
    name: 'Siete Mares',
    identificationNumber: '123456-7',
    phone: '+50211111111',
    email: 'pagos@mail.com',
  };
  const saved = { id: 9, name: 'Siete Mares' } as ServedCompany;
  jest.spyOn(authService, 'getCompanies').mockResolvedValueOnce({ ok: true, status: 200, data: [saved] });
  const values = { ...company, identificationType: { title: 'NIT' } };
  await app.dispatch(authActions.createCompany(values, { isForBill: true }));
  expect(app.getState().cart.billCompany).toBe(9);
  expect(createCompany).toHaveBeenCalledWith({ ...company, identificationType: 'NIT' });
  expect(app.route()).toBe('Menu');
});

test('a company is gone though the answer was lost, and its form is closed', async () => {
  const path = '/users/companies';
  backend.faults.add('cl', { method: 'DELETE', path: `${path}/*`, answer: { status: 502 } });
  backend.faults.add('cl', { method: 'GET', path, answer: { status: 200, body: [] } });
  const app = await ana();
  app.dispatch(navigate({ routeName: 'CompanyForm' }));
  await app.dispatch(authActions.deleteCompany(9));
  expect([app.route(), app.message()]).toEqual(['Menu', undefined]);
});

test('a forgotten password is replaced with a code', async () => {
  const app = startApp('RecoverPassword');
  await app.dispatch(authActions.recoverPassword('ana@mail.com'));
  expect(app.route()).toBe('RecoverPasswordCodeVerification');
  await app.dispatch(authActions.setNewPassword('ana@mail.com', 'Nueva456?', '123456'));
  expect(app.route()).toBe('PasswordRecoverySuccess');
});

test('a password that was forgotten before the account was confirmed is replaced after that', async () => {
  const email = 'nuevo@mail.com';
  const app = startApp('RecoverPassword');
  await app.dispatch(authActions.recoverPassword(email));
  expect(app.route()).toBe('CodeVerification');
  await app.dispatch(authActions.sendVerificationCode('123456', { email }));
  expect(app.route()).toBe('RecoverPasswordCodeVerification');
  await app.dispatch(authActions.setNewPassword(email, 'Nueva456?', '123456'));
  expect(await authService.login({ email, password: 'Nueva456?' })).toMatchObject({ ok: true });
});

test('a change of the profile keeps how the customer signed in', async () => {
  await authService.setSocialLogin([501]);
  const app = await ana();
  app.dispatch(navigate({ routeName: 'AccountConfiguration' }));
  await app.dispatch(authActions.updateUserData({ name: 'Ana María' }));
  expect(app.auth().currentUser).toMatchObject({ name: 'Ana María', socialLogin: true });
  expect(app.route()).toBe('Menu');
});

test('used coupons join page by page, and a newer request wins', async () => {
  const app = await ana();
  await app.dispatch(authActions.getCoupons());
  const first = app.auth().coupons?.page.length ?? 0;
  await Promise.all([2, 2].map(page => app.dispatch(authActions.getCoupons(page))));
  const all = app.auth().coupons;
  expect(all?.page.length).toBeGreaterThan(first);
  expect(new Set(all?.page.map(({ id }) => id)).size).toBe(all?.page.length);
  expect(all?.nextPage).toBeNull();
});

test('the pizza builder is explained once to a visitor, and once more to the customer', async () => {
  const app = startApp('Home');
  const isExplained = async (userId?: number) => {
    await app.dispatch(authActions.getReadTutorial(userId));
    return app.auth().showTutorial;
  };
  expect(await isExplained()).toBe(true);
  app.dispatch(authActions.closeTutorial());
  expect(await isExplained()).toBe(false);
  expect(await isExplained(501)).toBe(true);
  await authService.removeInviteReadTutorial(INVITED_USER_ID);
  expect(await isExplained()).toBe(true);
});
