import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { AppContainer } from '@navigation/AppContainer';
import { useAppDispatch } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import type { SheetOptions } from '@state/nav/params';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

const sheets: Record<string, SheetOptions> = {
  'Con título': { title: 'Modifica tu pizza', shouldShowClose: true },
  'Con título largo': {
    title: '¿Cómo quieres pagar la diferencia de tu pedido?',
    shouldShowClose: true,
    shouldShowGoBack: true,
  },
  'Más baja': { title: 'Pizza Margarita', shouldShowGoBack: true, styleContainer: { flex: 0.7 } },
  'Sin cabecera': { shouldShowHeader: false },
};

const Ingredients = () => (
  <ScrollView contentContainerStyle={{ padding: 16, gap: 10 }}>
    {Array.from({ length: 40 }, (_, index) => index + 1).map(number => (
      <CustomText key={number}>Ingrediente {number}</CustomText>
    ))}
  </ScrollView>
);

const Openers = () => {
  const dispatch = useAppDispatch();
  const open = (wrapperModalProps?: SheetOptions) =>
    dispatch(navigate({ routeName: 'NestedModal', params: { content: <Ingredients />, wrapperModalProps } }));
  return (
    <View style={{ padding: 16, gap: 10 }}>
      {Object.entries(sheets).map(([title, sheet]) => (
        <DesignSystemButton key={title} secondary title={title} onPress={() => open(sheet)} />
      ))}
    </View>
  );
};

/** The app's navigator, with a sheet that opens others above it. */
const Sheets = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const params = { content: <Openers />, wrapperModalProps: { shouldShowClose: true } };
    dispatch(navigate({ routeName: 'Modal', params }));
  }, [dispatch]);
  return <AppContainer />;
};

export const height = 800;

export const examples = { 'Over a screen': Sheets };
