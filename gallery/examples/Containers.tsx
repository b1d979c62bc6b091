import { Card } from '@components/Card';
import { Collapsible } from '@components/Collapsible';
import { CustomButton } from '@components/CustomButton';
import { CustomText } from '@components/CustomText';
import { CustomTextInput } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { OverlayModal } from '@components/OverlayModal';
import { Separator } from '@components/Separator';
import { useToggle } from '@utils/useToggle';
import { useState } from 'react';
import { View } from 'react-native';

const press = () => undefined;

const Opening = () => {
  const [isOpen, toggle] = useToggle();
  return (
    <View>
      <CustomButton secondaryBtn title={isOpen ? 'Cerrar' : 'Abrir'} onPress={toggle} />
      <Collapsible collapsed={!isOpen}>
        <CustomText style={{ padding: 15 }}>
          Masa de fermentación lenta, salsa de tomate, mozzarella y albahaca fresca.
        </CustomText>
        <CustomButton borderless title="Ver ingredientes" onPress={press} />
      </Collapsible>
      <Separator style={{ width: '100%' }} />
    </View>
  );
};

const Overlay = () => {
  const [isOpen, toggle] = useToggle();
  const [text, setText] = useState('');
  return (
    <View>
      <DesignSystemButton secondary title="Abrir ventana" onPress={toggle} />
      <OverlayModal visible={isOpen} closeOnOverlayPress onRequestClose={toggle}>
        <Card style={{ width: '90%', padding: 20, gap: 10 }}>
          <CustomText title center>
            ¿Agregar una bebida?
          </CustomText>
          <CustomTextInput underline title="Cuál" value={text} onChange={setText} />
          <CustomButton primaryBtn title="Agregar" onPress={toggle} />
        </Card>
      </OverlayModal>
    </View>
  );
};

export const examples = {
  Card: () => (
    <Card style={{ padding: 20 }}>
      <CustomText bold>Pizza Margarita</CustomText>
    </Card>
  ),
  Separator: () => <Separator style={{ width: '100%' }} />,
  'Separator with text': () => <Separator text="Extras" style={{ width: '100%' }} />,
  'Separator with a component': () => (
    <Separator rightComponent={() => <CustomText link>Editar</CustomText>} style={{ width: '100%' }} />
  ),
  Collapsible: Opening,
  'Overlay that closes beside its content': Overlay,
};
