import { CustomWebView } from '@components/CustomWebView';
import type { PushRecord } from '@platform/push/types';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { isRecord } from '@utils/records';
import { useEffect } from 'react';

const DELAY = 1000;

/** Part of every page of a survey. */
const SURVEY = 'nps';

const isSurvey = (url: string) => url.startsWith('https://') && url.includes(SURVEY);

const ignore = () => undefined;

/** The survey that a message leads to. Where the address stands depends on the phone. */
const surveyOf = (record: PushRecord | undefined) => {
  const data = isRecord(record?.data) ? record.data : {};
  const aps = isRecord(data.aps) ? data.aps : {};
  const url = record?.url || data.url || aps.url;
  return typeof url === 'string' && isSurvey(url) ? url : null;
};

/** Opens the survey of the message that the customer has tapped last. */
export const useSurvey = () => {
  const dispatch = useAppDispatch();
  const url = useAppSelector(({ pushNotifications }) => surveyOf(pushNotifications.readNotifications.at(-1)));

  useEffect(() => {
    if (!url) return;
    const content = (
      <CustomWebView
        source={{ uri: url }}
        stopRedirectionCondition={address => !address.includes(SURVEY)}
        onNavigationStateEnded={ignore}
      />
    );
    const open = () =>
      dispatch(
        navigate({ routeName: 'Modal', params: { content, wrapperModalProps: { shouldShowClose: true } } }),
      );
    const timer = setTimeout(open, DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, url]);
};
