import { isOlderVersion } from './prompts';

test.each([
  ['5.9.0', '5.10.0', true],
  ['5.10.0', '5.9.0', false],
  ['5.9.0', '5.9.0', false],
  ['5.9', '5.9.1', true],
  ['6.0.0', '5.99.99', false],
])('that %s is older than %s: %s', (version, other, isOlder) => {
  expect(isOlderVersion(version, other)).toBe(isOlder);
});
