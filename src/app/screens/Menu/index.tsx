import { CheckOrderBar } from '@components/CheckOrderBar';
import { Loader } from '@components/Loader';
import { NoConnectionView } from '@components/NoConnectionView';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { arePromptsReady, getMenuModals } from '@state/menu/prompts';
import { colors } from '@theme/colors';
import { useRefresh } from '@utils/useRefresh';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuList } from './components/MenuList';
import { useCatalogue } from './useCatalogue';
import { useSurvey } from './useSurvey';

/** The menu of the chosen store. */
export const Menu = () => {
  const dispatch = useAppDispatch();
  const { isLoading, hasFailed, reload } = useCatalogue();
  const refresh = useRefresh(reload);
  const canPrompt = useAppSelector(arePromptsReady);

  useSurvey();

  useEffect(() => {
    dispatch(cartActions.getStoredCart());
  }, [dispatch]);

  useEffect(() => {
    if (canPrompt) dispatch(getMenuModals());
  }, [dispatch, canPrompt]);

  if (isLoading && !refresh.refreshing) return <Loader pizzaBox />;
  if (hasFailed) return <NoConnectionView handleConnectivity={reload} />;

  return (
    <View style={styles.screen}>
      <MenuList {...refresh} onReload={reload} />
      <CheckOrderBar />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
