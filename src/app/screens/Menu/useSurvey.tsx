import { build } from '@platform/build';
import { PUSH_NOTIFICATION_TYPES } from '@services/notifications';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { isPayingSelector } from '@state/payment/selectors';
import { useEffect } from 'react';
import { NpsWebView } from './components/NpsWebView';

const DELAY = 1000;

/** Whether a survey's page can be opened. It must use encryption, except in local builds. */
const isSafe = (url: string) => url.startsWith('https://') || build.LOCAL_SERVICES_URL !== '';

const isSurvey = (url: unknown): url is string =>
  typeof url === 'string' && url.includes(PUSH_NOTIFICATION_TYPES.NPS) && isSafe(url);

/** Opens the survey of the message that was tapped last. Each further message about it opens it again. */
export const useSurvey = () => {
  const dispatch = useAppDispatch();
  const notification = useAppSelector(({ pushNotifications }) => pushNotifications.readNotifications.at(-1));

  useEffect(() => {
    const url = notification?.url;
    if (!isSurvey(url)) return;
    const openNpsModal: Thunk = (_, getState) => {
      // The menu is also open below the pages on which an order is paid.
      if (isPayingSelector(getState())) return;
      dispatch(
        navigate({
          routeName: 'Modal',
          params: {
            content: <NpsWebView url={url} message={String(notification?.message ?? '')} />,
            wrapperModalProps: { shouldShowClose: true },
          },
        }),
      );
    };
    const timer = setTimeout(() => dispatch(openNpsModal), DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, notification]);
};
