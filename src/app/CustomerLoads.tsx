import { useAppDispatch, useAppSelector } from '@state/hooks';
import { loyaltyActions } from '@state/loyalties/actions';
import { getActiveOrders } from '@state/order/activeOrders';
import { getPastOrders, getQuickOrder } from '@state/order/pastOrders';
import { shouldShowLoyalty } from '@state/settings/switches';
import { useEffect } from 'react';

/**
 * Loads what the menu, and the tab bar below it, tell of the customer, as soon as it is known who that is: the menu waits
 * for nothing, and leaves out what comes after it.
 */
export const CustomerLoads = () => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.currentUser?.id);
  /** Another one than the guest's, where a guest has become a customer. */
  const externalId = useAppSelector(({ auth }) => auth.currentUser?.externalId);
  const quickOrderId = useAppSelector(({ auth }) => auth.currentUser?.quickOrderId);
  const hasLevels = useAppSelector(shouldShowLoyalty);

  useEffect(() => {
    if (userId === undefined) return;
    dispatch(getActiveOrders());
    dispatch(getPastOrders());
  }, [dispatch, userId]);

  useEffect(() => {
    if (quickOrderId) dispatch(getQuickOrder());
  }, [dispatch, quickOrderId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each customer has other levels
  useEffect(() => {
    if (hasLevels) dispatch(loyaltyActions.getLoyaltyLevels());
  }, [dispatch, hasLevels, externalId]);

  return null;
};
