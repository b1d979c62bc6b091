import { publishBuildKeys } from '../config/buildKeys';

/** `bill.gt.test.ts` tests the app of Guatemala. */
const [, country] = /\.(\w\w)\.test\./.exec(expect.getState().testPath ?? '') ?? [];
if (country) {
  process.env.COUNTRY = country;
  publishBuildKeys();
}
