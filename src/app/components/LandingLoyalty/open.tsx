import { navigate } from '@state/nav/actions';
import { LandingLoyalty } from '.';

/** Tells about the points programme, in a sheet. */
export const openLandingLoyalty = () =>
  navigate({
    routeName: 'Modal',
    params: { content: <LandingLoyalty />, wrapperModalProps: { shouldShowClose: true } },
  });
