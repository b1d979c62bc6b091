import type { Thunk } from '../core/actions';

type WalletReturn = (url: string) => Thunk<Promise<void>>;

let walletReturn: WalletReturn | undefined;

/** The payment with the wallet app registers here how it goes on when the customer comes back from it. */
export const onWalletReturn = (handler: WalletReturn) => {
  walletReturn = handler;
};

export const processFpayResult =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    if (walletReturn) await dispatch(walletReturn(url));
  };
