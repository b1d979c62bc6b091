import { AppContainer } from '@navigation/AppContainer';
import { deliveryActions } from '@state/delivery/actions';
import { useAppDispatch } from '@state/hooks';
import { getCatalogue } from '@state/menu/catalogue';
import { type Destination, navigate } from '@state/nav/actions';
import { settingsActions } from '@state/settings/actions';
import { useEffect } from 'react';

/** Shows a screen that no other screen opens, with the data of the first store. */
const screen = (destination: Destination) => () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const open = async () => {
      await Promise.all([
        dispatch(deliveryActions.setGhostStore()),
        dispatch(settingsActions.getOrderSettings()),
      ]);
      await dispatch(getCatalogue());
      dispatch(navigate(destination));
    };
    open();
  }, [dispatch]);
  return <AppContainer />;
};

export const areAlone = true;

export const examples = {
  'When to deliver': screen({ routeName: 'DeliveryTime' }),
  'One’s own pizza': screen({ routeName: 'MakeYourPizza' }),
  'A pizza of two halves': screen({ routeName: 'PizzaBase' }),
  Promotions: screen({ routeName: 'Promotions' }),
  'A password that is known': screen({ routeName: 'PasswordConfiguration' }),
  'Code for a new phone number': screen({ routeName: 'PhoneUpdateVerification' }),
  'A provider’s own page': screen({
    routeName: 'SocialLogin',
    params: { provider: 'Google', source: { uri: 'https://login.test' } },
  }),
};
