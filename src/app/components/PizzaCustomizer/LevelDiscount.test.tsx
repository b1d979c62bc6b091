import '../../loadTranslations';
import type { LoyaltyLevel } from '@services/models/loyalty';
import { authFetches } from '@state/auth/slice';
import { loyaltiesFetches } from '@state/loyalties/slice';
import { settingsActions } from '@state/settings/actions';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { sampleUser } from '../../../../test/samples';
import { LevelDiscount } from './LevelDiscount';

test('tells the highest discount of the customer’s level, with its size', () => {
  const app = startApp();
  const { remoteConfigValues } = app.getState().settings;
  const benefit = { category: 'pizza', products: [{ id: 7 }], enabledToday: true };
  const levels = [
    {
      level: 2,
      loyaltyBenefits: [
        { ...benefit, discount: 10, pizzaSize: 'medium' },
        { ...benefit, discount: 20, pizzaSize: 'family' },
      ],
    },
  ];
  app.dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, showLoyalty: true }));
  app.dispatch(authFetches.USER_INFO.success(sampleUser({ loyaltyLevel: 2 })));
  app.dispatch(loyaltiesFetches.GET_LOYALTY_LEVELS.success(levels as unknown as LoyaltyLevel[]));
  render(
    <Provider store={app}>
      <LevelDiscount productId={7} />
      <LevelDiscount productId={8} />
    </Provider>,
  );
  expect(screen.getAllByText(/descuento/)).toHaveLength(1);
  screen.getByText('Tienes un 20% de descuento en tamaño Familiar');
});
