import { useAppDispatch, useAppSelector } from '@state/hooks';
import { loyaltyActions } from '@state/loyalties/actions';
import { getActiveOrders } from '@state/order/activeOrders';
import { getPastOrders, getQuickOrder } from '@state/order/pastOrders';
import { shouldShowLoyalty } from '@state/settings/switches';
import { useEffect } from 'react';

/**
 * Loads what the menu and the tab bar show about the customer, as soon as the customer is known. The menu doesn't wait
 * for it.
 */
export const CustomerLoads = () => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.currentUser?.id);
  /** This id changes when a guest becomes a customer. */
  const externalId = useAppSelector(({ auth }) => auth.currentUser?.externalId);
  const sessions = useAppSelector(({ auth }) => auth.sessions);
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: each customer and session has other levels
  useEffect(() => {
    if (hasLevels) dispatch(loyaltyActions.getLoyaltyLevels());
  }, [dispatch, hasLevels, externalId, sessions]);

  return null;
};
