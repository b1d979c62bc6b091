import { CustomWebView } from '@components/CustomWebView';
import { PAYMENT_METHODS } from '@constants/payments';
import { openOutside } from '@platform/links/openOutside';
import { isReturnAddress } from '@services/payments/returns';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { endOnlinePage, findOnlineEnd, leaveOnlinePage } from '@state/order/onlinePage';
import { getBaseUrl } from '@utils/urls';
import { useEffect, useRef, useState } from 'react';
import { isBankLink } from './bankLinks';

/** Shows a gateway's page until it returns with the payment's result. */
export const OnlinePayment = ({ navigation }: ScreenProps<'OnlinePayment'>) => {
  const dispatch = useAppDispatch();
  const orderId = navigation.getParam('orderId', 0);
  const current = useAppSelector(state => state.payment.onlinePayment);
  // The page remains unchanged, even if the payment's state changes meanwhile.
  const [{ source, method }] = useState({ source: current?.source, method: current?.method });
  // The bank's verification starts with a form that submits itself.
  const isBankForm = method?.includes(PAYMENT_METHODS.INGENICO) && source && 'html' in source;
  const hasEnded = useRef(false);

  useEffect(
    () => () => {
      if (!hasEnded.current) dispatch(leaveOnlinePage(orderId));
    },
    [dispatch, orderId],
  );

  const end = (address: string) => {
    hasEnded.current = true;
    dispatch(endOnlinePage(address));
  };

  /** Addresses of banks' and wallets' apps are opened in those apps. */
  const mayLoad = ({ url }: { url: string }) => {
    if (!isBankLink(url)) return true;
    openOutside(url);
    return false;
  };

  return (
    <CustomWebView
      source={source}
      isHTMLSource={isBankForm}
      stopRedirectionCondition={isReturnAddress}
      onNavigationStateEnded={end}
      onNavigationStateChanged={(url, title) =>
        navigation.setParams({ onlinePaymentRoute: title || getBaseUrl(url) })
      }
      findEnd={isOpened => dispatch(findOnlineEnd(orderId, isOpened))}
      onShouldStartLoadWithRequest={mayLoad}
    />
  );
};
