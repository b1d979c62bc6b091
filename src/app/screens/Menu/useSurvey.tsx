import { CustomWebView } from '@components/CustomWebView';
import { build } from '@platform/build';
import { PUSH_NOTIFICATION_TYPES } from '@services/notifications';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { useEffect } from 'react';

const DELAY = 1000;

const { NPS } = PUSH_NOTIFICATION_TYPES;

/** Only a local build may open a page that anybody on the way could change. */
const isSafe = (url: string) => url.startsWith('https://') || build.LOCAL_SERVICES_URL !== '';

const isSurvey = (url: unknown): url is string => typeof url === 'string' && url.includes(NPS) && isSafe(url);

/** Opens the survey of the message that the customer has tapped last. */
export const useSurvey = () => {
  const dispatch = useAppDispatch();
  const url = useAppSelector(({ pushNotifications }) => pushNotifications.readNotifications.at(-1)?.url);

  useEffect(() => {
    if (!isSurvey(url)) return;
    const content = (
      <CustomWebView source={{ uri: url }} stopRedirectionCondition={address => !address.includes(NPS)} />
    );
    const open = () =>
      dispatch(
        navigate({ routeName: 'Modal', params: { content, wrapperModalProps: { shouldShowClose: true } } }),
      );
    const timer = setTimeout(open, DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, url]);
};
