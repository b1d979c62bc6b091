import { keysToCamelCase, keysToSnakeCase } from './keyCase';

const wire = {
  menuable_id: 3,
  name: 'menuable_id',
  group_products: [{ offer_group_id: 1, tags: ['extra_large'] }],
  business_hours: { opening_time: null },
};

const app = {
  menuableId: 3,
  name: 'menuable_id',
  groupProducts: [{ offerGroupId: 1, tags: ['extra_large'] }],
  businessHours: { openingTime: null },
};

test('keys change their case at every depth, values never', () => {
  expect(keysToCamelCase(wire)).toEqual(app);
  expect(keysToSnakeCase(app)).toEqual(wire);
});
