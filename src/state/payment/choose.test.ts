import { inCountry } from '../../../test/country';

const keptInSpain = (methods: 'cash'[] | 'ingenico'[], chosen: string) =>
  inCountry('es', () => (require('./choose') as typeof import('./choose')).choosePaymentMethod)(
    [{ id: 12 }],
    methods,
    chosen,
  );

test('a voucher is kept as long as the store takes cards, which it hangs on', () => {
  expect(keptInSpain(['ingenico'], 'ingenico_edenred')).toBe('ingenico_edenred');
  expect(keptInSpain(['cash'], 'ingenico_edenred')).toBeNull();
});
