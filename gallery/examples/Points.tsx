import { LandingLoyalty } from '@components/LandingLoyalty';
import { loyaltyCardVariants } from '@constants/loyalty';
import { build } from '@platform/build';
import { MenuPointsCard } from '@screens/Menu/components/MenuPointsCard';
import { NpsWebView } from '@screens/Menu/components/NpsWebView';
import { ClassicPointsLayout } from '@screens/Points/components/ClassicPointsLayout';
import { LevelsPointsLayout } from '@screens/Points/components/LevelsPointsLayout';
import type { PointsLayoutProps } from '@screens/Points/types';
import type { LoyaltyLevel, Reward } from '@services/models/loyalty';
import { authFetches } from '@state/auth/slice';
import { createStore } from '@state/createStore';
import { loyaltiesFetches } from '@state/loyalties/slice';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { sampleUser } from '../../test/samples';

const levels = [
  { name: 'Bronce', minPoints: 0 },
  { name: 'Plata', minPoints: 500 },
  { name: 'Oro', minPoints: 1500 },
].map((level, index) => ({ ...level, level: index + 1, loyaltyBenefits: [] }));

const customer = sampleUser({
  loyaltyLevel: 2,
  totalPoints: 1200,
  totalExpPoints: 900,
  subscriptionAt: '2024-03-02',
  points: [{ createdAt: '2026-02-14' }],
} as never);

const store = createStore([], []);
store.dispatch(authFetches.USER_INFO.success(customer));
store.dispatch(loyaltiesFetches.GET_LOYALTY_LEVELS.success(levels as unknown as LoyaltyLevel[]));

const reward = (id: number, name: string, points: number, more: Partial<Reward> = {}) =>
  ({ id, productId: id, name, points, description: 'Para compartir', pictures: [], ...more }) as Reward;

const layout: PointsLayoutProps = {
  rewards: [
    reward(1, 'Bebida de 1,5 L', 150),
    reward(2, 'Pizza mediana', 1200, { productName: 'Pepperoni', size: 'medium' }),
    reward(3, 'Pizza familiar', 3000, { productName: 'Pepperoni', size: 'family' }),
  ],
  userPoints: 1200,
  animatedPoints: 1200,
  cartLoading: false,
  isRefreshing: false,
  onRefresh: () => undefined,
  onRedeem: () => undefined,
};

const forCustomer = (Layout: ComponentType<PointsLayoutProps>) => () => (
  <Provider store={store}>
    <Layout {...layout} />
  </Provider>
);

const MenuCards = () => (
  <Provider store={store}>
    <MenuPointsCard variant={loyaltyCardVariants.GUEST_CRUSTO_POINTS} />
    <MenuPointsCard variant={loyaltyCardVariants.FREE_DELIVERY} />
    <MenuPointsCard variant="points" />
  </Provider>
);

export const height = 800;

export const examples = {
  'In the menu': MenuCards,
  'With levels': forCustomer(LevelsPointsLayout),
  'Without levels': forCustomer(ClassicPointsLayout),
  'What the programme is': LandingLoyalty,
  'A survey': () => (
    <NpsWebView url={new URL('/nps/9001', build.LOCAL_SERVICES_URL).href} message="¿Cómo estuvo tu pedido?" />
  ),
};
