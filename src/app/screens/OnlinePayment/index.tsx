import { CustomWebView } from '@components/CustomWebView';
import { openOutside } from '@platform/links/openOutside';
import { isReturnAddress } from '@services/payments/returns';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { endOnlinePage, leaveOnlinePage } from '@state/payment/onlinePage';
import { getBaseUrl } from '@utils/urls';
import { useEffect, useRef, useState } from 'react';
import { isBankLink } from './bankLinks';

/** The page of a gateway, until it comes back with how the payment has ended. */
export const OnlinePayment = ({ navigation }: ScreenProps<'OnlinePayment'>) => {
  const dispatch = useAppDispatch();
  const orderId = navigation.getParam('orderId', 0);
  const payment = useAppSelector(state => state.payment.onlinePayment);
  // The page stays as it is, whatever becomes of the payment meanwhile.
  const [source] = useState(payment?.source);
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

  /** Apps of banks and wallets take their own addresses. */
  const mayLoad = ({ url }: { url: string }) => {
    if (!isBankLink(url)) return true;
    openOutside(url);
    return false;
  };

  return (
    <CustomWebView
      source={source}
      stopRedirectionCondition={isReturnAddress}
      onNavigationStateEnded={end}
      onNavigationStateChanged={(url, title) =>
        navigation.setParams({ onlinePaymentRoute: title || getBaseUrl(url) })
      }
      onShouldStartLoadWithRequest={mayLoad}
    />
  );
};
