import { AppContainer } from '@navigation/AppContainer';
import { deliveryActions } from '@state/delivery/actions';
import { useAppDispatch } from '@state/hooks';
import { getCatalogue } from '@state/menu/catalogue';
import { navigate } from '@state/nav/actions';
import { settingsActions } from '@state/settings/actions';
import { useEffect } from 'react';

/** Screens to which no other one leads, with what the first store has. */
const screen = (routeName: 'DeliveryTime' | 'Promotions') => () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const open = async () => {
      await Promise.all([
        dispatch(deliveryActions.setGhostStore()),
        dispatch(settingsActions.getOrderSettings()),
      ]);
      await dispatch(getCatalogue());
      dispatch(navigate({ routeName }));
    };
    open();
  }, [dispatch]);
  return <AppContainer />;
};

export const height = 800;

export const examples = { 'When to deliver': screen('DeliveryTime'), Promotions: screen('Promotions') };
