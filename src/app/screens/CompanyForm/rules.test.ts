import type { Country } from '@constants/countries';
import { yupResolver } from '@hookform/resolvers/yup';
import { inCountry } from '../../../../test/country';
import { loadSharedTexts } from '../../../../test/texts';

const rulesIn = (country: Country) =>
  inCountry(country, () => {
    loadSharedTexts();
    return require('./rules') as typeof import('./rules');
  });

const wrongFields = async (country: Country, values: object) => {
  const { initialValues, validationSchema } = rulesIn(country);
  const resolve = yupResolver(validationSchema);
  const options = { fields: {}, shouldUseNativeValidation: false };
  const { errors } = await resolve({ ...initialValues, ...values }, undefined, options);
  return Object.keys(errors);
};

const shared = { name: 'Siete Mares', tradeName: 'Siete Mares', email: 'pagos@mail.com' };
const address = { textAddress: 'Calle 1', city: 'Ciudad', postcode: '1000-123' };

test.each<[Country, object, string[]]>([
  [
    'cr',
    { ...shared, name: 'Siete Mares S.A. 2', phone: '+50622223333', identificationNumber: '3101123456' },
    ['identificationType'],
  ],
  ['gt', { ...shared, ...address, phone: '+50222223333', identificationNumber: '576937-K' }, []],
  [
    'gt',
    { ...shared, ...address, phone: '+50222223333', identificationNumber: '576937-1' },
    ['identificationNumber'],
  ],
  ['pa', { ...shared, ...address, phone: '+50722223333', identificationNumber: '15569999-2-2016' }, []],
  [
    'pa',
    { ...shared, phone: '+50722223333', identificationNumber: '1-2-2016' },
    ['identificationNumber', 'textAddress', 'postcode'],
  ],
  [
    'pt',
    {
      ...shared,
      ...address,
      phone: '+351912345678',
      faxNumber: '+351212345678',
      identificationType: { title: 'NIF' },
      identificationNumber: '123456789',
    },
    [],
  ],
  [
    'pt',
    {
      ...shared,
      ...address,
      postcode: '1000-1234',
      phone: '+351912345678',
      identificationType: 'NIF',
      identificationNumber: '123456780',
    },
    ['identificationNumber', 'faxNumber', 'postcode'],
  ],
  ['es', {}, ['email', 'identificationNumber', 'identificationType', 'name', 'phone', 'tradeName']],
])('a company in %s', async (country, values, wrong) => {
  expect((await wrongFields(country, values)).sort()).toEqual([...wrong].sort());
});

test.each<[Country, object]>([
  ['pt', { postcode: '1000-123', phone: '+351912345678' }],
  ['gt', { postcode: '12345', identificationNumber: '576937-K' }],
])('in %s, what was typed with blanks is sent as %j', (country, tidy) => {
  const typed = Object.entries(tidy).map(([field, text]) => [
    field,
    ` ${text.replace('-', ' -').toLowerCase()} `,
  ]);
  expect(rulesIn(country).validationSchema.cast(Object.fromEntries(typed), { assert: false })).toMatchObject(
    tidy,
  );
});

test.each<[Country, string, string]>([
  ['cr', '+506', ''],
  ['gt', '+50222223333', '+50222223333'],
])('in %s, the fax %s is sent as "%s"', (country, faxNumber, sent) => {
  expect(rulesIn(country).validationSchema.cast({ faxNumber }, { assert: false })).toMatchObject({
    faxNumber: sent,
  });
});
