import { buildKeys } from '../config/buildKeys';
import { contentPolicy } from './contentPolicy';

const keys = {
  ENVIRONMENT: 'production',
  USER_POOL_ID: 'eu-west-1_Pool',
  CLIENT_ID: 'client',
  DOMAIN: 'sign-in.test',
  GOOGLE_MAPS_API_KEY: 'key',
};

test('the page may reach the user pool in its own region, and the sign-in page', () => {
  const policy = contentPolicy(buildKeys(keys));
  expect(policy).toMatch(
    /connect-src [^;]*https:\/\/cognito-idp\.eu-west-1\.amazonaws\.com https:\/\/sign-in\.test/,
  );
});

test.each([
  [{ API_BASE_URL: '' }, 'A build for production needs API_BASE_URL.'],
  [{ GOOGLE_MAPS_API_KEY: undefined }, 'A build for production needs GOOGLE_MAPS_API_KEY.'],
  // The id of an identity pool, and the address as the user pool's console shows it.
  [{ USER_POOL_ID: 'eu-west-1:1a2b-3c4d' }, 'USER_POOL_ID is "eu-west-1:1a2b-3c4d"'],
  [{ DOMAIN: 'https://sign-in.test' }, 'DOMAIN is "https://sign-in.test"'],
])('no build is made with %j', (mistake, message) => {
  expect(() => buildKeys({ ...keys, ...mistake })).toThrow(message);
});
