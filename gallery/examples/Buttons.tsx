import { CustomButton } from '@components/CustomButton';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

const Column = ({ children }: { children: ReactNode }) => <View style={{ gap: 10 }}>{children}</View>;

const Counted = () => {
  const [count, setCount] = useState(0);
  const wait = () => new Promise(resolve => setTimeout(resolve, 1000));
  return (
    <DesignSystemButton
      large
      primary
      title="Pulsado"
      rightContent={String(count)}
      onPress={() => {
        setCount(count + 1);
        return wait();
      }}
    />
  );
};

const press = () => undefined;

export const examples = {
  'Pressed once a second at most': Counted,
  'Design system': () => (
    <Column>
      <DesignSystemButton large primary title="Confirmar" />
      <DesignSystemButton large secondary title="Volver" />
      <DesignSystemButton large title="Sin color" />
      <DesignSystemButton primary title="Normal" leftIconName="add" rightContent="$ 9.990" />
      <DesignSystemButton small secondary title="Pequeño" leftIconName="pizza-outline" />
      <DesignSystemButton link title="Como enlace" />
      <DesignSystemButton large primary disabled title="Deshabilitado" />
      <DesignSystemButton large primary loading title="Cargando" />
      <DesignSystemButton large secondary loading title="Cargando" />
      <DesignSystemButton
        error
        iconName="trash-outline"
        accessibilityLabel="Eliminar"
        style={{ alignSelf: 'center' }}
      />
    </Column>
  ),
  'Long titles': () => (
    <Column>
      <DesignSystemButton large primary title="Continuar para o método de pagamento" rightContent="12,50€" />
      <CustomButton primaryBtn title="Acrescentar ao pedido e continuar a comprar" onPress={press} />
    </Column>
  ),
  Older: () => (
    <Column>
      <CustomButton primaryBtn title="Pedir" onPress={press} />
      <CustomButton secondaryBtn title="Ver más" onPress={press} />
      <CustomButton secondaryBtn bold title="En negrita" onPress={press} />
      <CustomButton borderless title="Sin borde" onPress={press} />
      <CustomButton primaryBtn disabled title="Deshabilitado" onPress={press} />
      <CustomButton primaryBtn loading title="Cargando" onPress={press} />
      <CustomButton secondaryBtn loading title="Cargando" onPress={press} />
      <CustomButton
        primaryBtn
        title="Total"
        onPress={press}
        rightComponent={<CustomText white>$ 9.990</CustomText>}
      />
      <CustomButton primaryBtn hidden title="Escondido" onPress={press} />
    </Column>
  ),
};
