import { samplePromotion, sampleUser } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { authFetches } from '../auth/slice';
import { settingsActions } from '../settings/actions';
import { availablePromotionsSelector, menuPromotionsSelector } from './selectors';
import { offerFetches } from './slice';

const forLevel = (level: number) =>
  samplePromotion({ id: level, loyaltyLevels: [{ id: level, name: '', level }] });

/** A promotion for everybody, and one for each of several levels. */
const promotions = [samplePromotion({ id: 9 }), forLevel(0), forLevel(2), forLevel(3)];

test.each([
  ['a visitor', null, true, [9], [9]],
  ['a guest', sampleUser({ externalId: 'guest-1', loyaltyLevel: 0 }), true, [9], [9]],
  ['a silver customer', sampleUser({ loyaltyLevel: 2 }), true, [9, 0, 2], [9, 0, 2, 3]],
  ['one whose cards can’t tell that an offer is locked', sampleUser(), false, [9, 0], [9, 0]],
])('%s is offered what they can have', (_, user, showOrderBuilder, available, shown) => {
  const { dispatch, getState } = createTestStore();
  const { remoteConfigValues } = getState().settings;
  dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, showOrderBuilder }));
  dispatch(offerFetches.GET_PROMOTIONS.success(promotions));
  dispatch(authFetches.USER_INFO.success(user));
  const ids = (offers: typeof promotions) => offers.map(({ id }) => id);
  expect(ids(availablePromotionsSelector(getState()))).toEqual(available);
  expect(ids(menuPromotionsSelector(getState()))).toEqual(shown);
});
