import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import type { ModalWrapperProps } from '@components/ModalWrapper';
import type { RouteName } from '@constants/routes';
import { AppContainer } from '@navigation/AppContainer';
import { useAppDispatch } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { ScrollView, View } from 'react-native';

const ingredients = Array.from({ length: 40 }, (_, index) => `Ingrediente ${index + 1}`);

interface Props {
  title: string;
  routeName?: RouteName;
  sheet: ModalWrapperProps;
}

const Opener = ({ title, routeName = 'Modal', sheet }: Props) => {
  const dispatch = useAppDispatch();
  const open = () =>
    dispatch(navigate({ routeName, params: { content: <Content />, wrapperModalProps: sheet } }));
  return <DesignSystemButton small secondary title={title} onPress={open} />;
};

const Content = () => (
  <ScrollView contentContainerStyle={{ padding: 16, gap: 10 }}>
    <Opener title="Otra encima" routeName="NestedModal" sheet={{ title: 'Encima', shouldShowGoBack: true }} />
    {ingredients.map(name => (
      <CustomText key={name}>{name}</CustomText>
    ))}
  </ScrollView>
);

/** The app's own screens, over which the sheets open. */
const Sheets = () => (
  <View style={{ flex: 1 }}>
    <AppContainer />
    <View style={{ position: 'absolute', top: 40, left: 20, right: 20, gap: 10, zIndex: -1 }}>
      <Opener title="Con título" sheet={{ title: 'Modifica tu pizza', shouldShowClose: true }} />
      <Opener
        title="Con título largo"
        sheet={{
          title: '¿Cómo quieres pagar la diferencia de tu pedido?',
          shouldShowClose: true,
          shouldShowGoBack: true,
        }}
      />
      <Opener title="Más baja" sheet={{ shouldShowClose: true, styleContainer: { flex: 0.7 } }} />
      <Opener title="Sin cabecera" sheet={{ shouldShowHeader: false }} />
    </View>
  </View>
);

export const height = 800;

export const examples = { 'Over a screen': Sheets };
