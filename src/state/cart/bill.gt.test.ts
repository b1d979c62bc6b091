import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { authActions } from '@state/auth/actions';
import { cartActions } from '@state/cart/actions';
import { billCompanySelector } from '@state/cart/bill';
import { confirmOrder } from '@state/order/confirmOrder';
import { strings } from '@translations/home';
import { atTheCheckout, type Checkout, pass } from '../../../test/checkout';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

afterEach(async () => {
  await pass(60);
  jest.useRealTimers();
});

const valuesOf = (name: string, active = false) => ({
  name,
  identificationType: 'NIT',
  identificationNumber: '1234567-9',
  phone: '+50255551234',
  email: 'pagos@mail.com',
  active,
});

/** Waits for a change that may repeat its reading of the companies. */
const settle = async (changing: Promise<unknown>) => {
  await pass(15);
  await changing;
};

const add = (checkout: Checkout, name: string, active = false) =>
  settle(
    checkout.use(({ dispatch }) =>
      dispatch(authActions.createCompany(valuesOf(name, active), { isForBill: !active })),
    ),
  );

const idOf = (checkout: Checkout, name: string) =>
  checkout.use(({ auth }) => auth().companies.find(company => company.name === name)?.id ?? 0);

/** The company that the checkout names. */
const billed = (checkout: Checkout) => checkout.use(({ getState }) => billCompanySelector(getState())?.name);

/** Opens the checkout for a customer whose main company is "Uno". */
const withCompany = async () => {
  const checkout = await atTheCheckout('cash');
  await add(checkout, 'Uno', true);
  expect(billed(checkout)).toBe('Uno');
  return checkout;
};

const changes = {
  'deletes the main company': checkout =>
    checkout.use(({ dispatch }) => dispatch(authActions.deleteCompany(idOf(checkout, 'Uno')))),
  'makes another the main one': checkout =>
    checkout.use(({ dispatch }) =>
      dispatch(authActions.editCompany({ ...valuesOf('Dos', true), id: idOf(checkout, 'Dos') })),
    ),
  'adds one for the bill': checkout => add(checkout, 'Tres'),
} satisfies Record<string, (checkout: Checkout) => Promise<unknown>>;

const COMPANIES = /users\/companies$/;

describe('a customer who', () => {
  test.each<[keyof typeof changes, string, string | undefined, Parameters<Checkout['lose']>[0]]>([
    ['deletes the main company', 'the customer’s record', undefined, { path: /users\/me/ }],
    ['deletes the main company', 'the companies', undefined, { path: COMPANIES }],
    ['makes another the main one', 'the customer’s record', 'Dos', { path: /users\/me/ }],
    ['makes another the main one', 'the companies', undefined, { path: COMPANIES }],
    ['adds one for the bill', 'the first list', 'Tres', { path: COMPANIES, since: COMPANIES, times: 1 }],
    ['adds one for the bill', 'the companies', undefined, { path: COMPANIES, since: COMPANIES }],
  ])('%s gets no bill for an outdated one while %s can’t be read', async (change, _, company, loss) => {
    const checkout = await withCompany();
    await add(checkout, 'Dos');
    checkout.use(({ dispatch }) => dispatch(cartActions.setBillCompany(null)));
    checkout.lose(loss);
    await settle(changes[change](checkout));
    expect(billed(checkout)).toBe(company);
  });
});

test('a new company that can’t be read has to be chosen: the main one doesn’t replace it', async () => {
  const checkout = await withCompany();
  checkout.lose({ path: COMPANIES, since: COMPANIES });
  await add(checkout, 'Dos');
  expect(checkout.use(({ message }) => message() === strings.CHOOSE_NEW_COMPANY())).toBe(true);
  checkout.lose(null);
  await checkout.use(({ dispatch }) => dispatch(authActions.getCompanies()));
  expect(billed(checkout)).toBeUndefined();
});

test('a colleague’s company that comes at the same time isn’t taken for the new one', async () => {
  const checkout = await withCompany();
  await authService.createCompany({ ...valuesOf('Colega'), identificationNumber: '7654321-0' });
  await add(checkout, 'Dos');
  expect(billed(checkout)).toBe('Dos');
});

test('an order for a company that was deleted elsewhere is refused once, and then asks for another', async () => {
  const checkout = await withCompany();
  const id = idOf(checkout, 'Uno');
  await authService.deleteCompany(id);
  checkout.use(({ dispatch }) => dispatch(confirmOrder({ companyId: id })));
  await pass(20);
  expect([checkout.orders(), billed(checkout)]).toEqual([0, undefined]);
});

test('the chosen company remains after a new sign-in, and no other stands in for it', async () => {
  const checkout = await withCompany();
  await add(checkout, 'Dos');
  await checkout.signIn('ana@mail.com');
  expect(billed(checkout)).toBe('Dos');
  await settle(checkout.use(({ dispatch }) => dispatch(authActions.deleteCompany(idOf(checkout, 'Dos')))));
  expect(billed(checkout)).toBeUndefined();
});

test('the bill and its company remain if the app is opened anew before the order', async () => {
  const checkout = await withCompany();
  checkout.use(({ dispatch }) => dispatch(cartActions.setWantsBill(true)));
  await add(checkout, 'Dos');
  await checkout.restart();
  await pass(1);
  expect([checkout.cart().wantsBill, billed(checkout)]).toEqual([true, 'Dos']);
});

test('a company that was chosen in another tab of the browser is found in this one', async () => {
  const checkout = await withCompany();
  await checkout.restart();
  await authService.createCompany(valuesOf('Dos'));
  const answer = await authService.getCompanies();
  const billCompany = answer.ok ? answer.data.find(({ name }) => name === 'Dos')?.id : undefined;
  const { prices } = checkout.cart();
  const items = prices.items.map(line => ({ ...line, quantity: 7 }));
  await cartService.setCart({ prices: { ...prices, items }, wantsBill: true, billCompany });
  await checkout.use(({ dispatch }) => dispatch(cartActions.followOtherTab()));
  await pass(1);
  expect(billed(checkout)).toBe('Dos');
});
