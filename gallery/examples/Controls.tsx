import { pictures } from '@assets';
import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { CustomSwitch } from '@components/CustomSwitch';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { BuilderPriceButtonView } from '@components/ProductBuilder/BuilderPriceButton';
import { QuantityStepper } from '@components/QuantityStepper';
import { RadioGroup } from '@components/RadioGroup';
import { Tag } from '@components/Tag';
import { colors } from '@theme/colors';
import { useToggle } from '@utils/useToggle';
import { useState } from 'react';
import { View } from 'react-native';

const press = () => undefined;

const Switches = () => (
  <View style={{ gap: 12 }}>
    <CustomSwitch value title="Quiero recibir ofertas" />
    <CustomSwitch title="Acepto la política de privacidad" invalid error="Debes aceptarla">
      <CustomText>
        He leído y acepto la <CustomText link>política de privacidad</CustomText> y los términos y condiciones
      </CustomText>
    </CustomSwitch>
    <CustomSwitch value disabled title="Empresa principal" />
    <CustomSwitch disabled title="Deshabilitado" />
  </View>
);

const Stepper = ({ filledButton = false }) => {
  const [quantity, setQuantity] = useState(1);
  return (
    <QuantityStepper
      quantity={quantity}
      onAdd={() => setQuantity(quantity + 1)}
      onRemove={() => setQuantity(quantity - 1)}
      removeDisabled={quantity === 1}
      filledButton={filledButton}
    />
  );
};

const Prices = () => {
  const [quantity, setQuantity] = useState(0);
  const [loading, toggleLoading] = useToggle();
  const total = 9990 * quantity;
  return (
    <View style={{ gap: 12 }}>
      <AnimatedPriceButton title="Agregar" total={total} onPress={() => setQuantity(quantity + 1)} />
      <AnimatedPriceButton
        title="Ver mi pedido"
        quantity={quantity}
        total={total}
        loading={loading}
        onPress={toggleLoading}
      />
      <AnimatedPriceButton title="Continuar con el pago" quantity={12} total={1234567} onPress={press} />
      <AnimatedPriceButton title="Confirmar" total={total} disabled onPress={press} />
      <AnimatedPriceButton title="Confirmar" total={total} hidePrice onPress={press} />
      <BuilderPriceButtonView title="Siguiente" quantity={quantity} total={total} onPress={press} />
      <BuilderPriceButtonView title="Siguiente" total={total} loading onPress={press} />
      <BuilderPriceButtonView title="Siguiente" total={total} hidePrice disabled onPress={press} />
      <CustomText link onPress={toggleLoading}>
        Cargar
      </CustomText>
    </View>
  );
};

const star = (
  <PictureView
    source={pictures.level_star}
    style={{ width: 12, height: 12, tintColor: colors.tagDangerTextColor }}
  />
);

const Tags = () => (
  <View>
    <Tag tagDanger icon={star} text="20% Dcto." />
    <Tag tagDanger icon={star} text="Elige 1 gratis" tagStyle={{ borderRadius: 5 }} />
    <Tag tagSuccess text="Disponible" descriptiveText="Hasta agotar existencias" />
    <Tag text="Sin color" />
    <Tag tagDanger text="Un descuento con un nombre tan largo que no cabe en una sola línea de la tarjeta" />
  </View>
);

const times = [
  { id: 'now', label: 'Lo antes posible' },
  { id: 'later', label: 'Más tarde' },
];

export const examples = {
  Switches,
  'One of several': () => <RadioGroup options={times} />,
  'Quantity, outlined': () => <Stepper />,
  'Quantity, filled': () => <Stepper filledButton />,
  'Quantity, disabled': () => <QuantityStepper quantity="2" onAdd={press} onRemove={press} disabled />,
  'Only removing': () => <QuantityStepper quantity={1} onAdd={press} onRemove={press} onlyRemove />,
  'Running total': Prices,
  Tags,
};
