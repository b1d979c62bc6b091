import { CheckOrderBar } from '@components/CheckOrderBar';
import { Loader } from '@components/Loader';
import { NoConnectionView } from '@components/NoConnectionView';
import { authActions } from '@state/auth/actions';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { dialogActions } from '@state/dialog/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { loyaltyActions } from '@state/loyalties/actions';
import { unconfirmedPointsSelector } from '@state/loyalties/balance';
import { crustoPointsGuest } from '@state/loyalties/dialogs';
import { rewardsSelector } from '@state/loyalties/rewards';
import type { ScreenProps } from '@state/nav/handle';
import { shouldShowLoyalty } from '@state/settings/switches';
import { useRefresh } from '@utils/useRefresh';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClassicPointsLayout } from './components/ClassicPointsLayout';
import { LevelsPointsLayout } from './components/LevelsPointsLayout';
import { useCountUp } from './useCountUp';

/** The customer's points, and what they can buy. */
export const Points = ({ navigation }: ScreenProps<'Points'>) => {
  const dispatch = useAppDispatch();
  const { loyaltiesLoading, loyaltiesError } = useAppSelector(state => state.loyalties);
  const rewards = useAppSelector(rewardsSelector);
  const cartLoading = useAppSelector(({ cart }) => cart.pricesLoading);
  const isLogged = useAppSelector(isLoggedUserSelector);
  const storeId = useAppSelector(({ delivery }) => delivery.selectedStore?.id);
  const userPoints = useAppSelector(unconfirmedPointsSelector);
  const hasLevels = useAppSelector(shouldShowLoyalty);
  const animatedPoints = useCountUp(userPoints);

  const load = useCallback(
    () =>
      Promise.all([
        dispatch(loyaltyActions.getLoyalties()),
        dispatch(loyaltyActions.getLoyaltyLevels()),
        isLogged && dispatch(authActions.getUserInfo()),
      ]),
    [dispatch, isLogged],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each store gives other things for points
  useEffect(() => {
    load();
  }, [load, storeId]);

  // Points are earned, returned or spent elsewhere while this screen stays open behind the others.
  useEffect(() => {
    if (!isLogged) return;
    return navigation.addListener('didFocus', () => dispatch(authActions.getUserInfo()));
  }, [dispatch, isLogged, navigation]);

  useEffect(() => {
    if (isLogged) return;
    const invite = () => dispatch(dialogActions.showDialog(crustoPointsGuest()));
    if (navigation.isFocused()) invite();
    return navigation.addListener('didFocus', invite);
  }, [dispatch, isLogged, navigation]);

  const { refreshing, onRefresh } = useRefresh(load);

  if (loyaltiesError) return <NoConnectionView handleConnectivity={load} />;
  if (loyaltiesLoading && !refreshing && rewards.length === 0) return <Loader pizzaBox />;
  const Layout = hasLevels ? LevelsPointsLayout : ClassicPointsLayout;
  return (
    <View style={styles.screen}>
      <Layout
        rewards={rewards}
        userPoints={userPoints}
        animatedPoints={animatedPoints}
        cartLoading={cartLoading}
        isRefreshing={refreshing}
        onRefresh={onRefresh}
        onRedeem={reward => dispatch(loyaltyActions.redeemLoyalty(reward))}
      />
      <CheckOrderBar />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
