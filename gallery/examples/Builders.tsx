import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { ProductBuilder } from '@components/ProductBuilder';
import { ChoiceList } from '@components/ProductBuilder/ChoiceList';
import { SpecialitySelector } from '@components/ProductBuilder/SpecialitySelector';
import { useState } from 'react';

const press = () => undefined;

const price = { amount: 13_990, isLoading: false, isLate: false, hasFailed: false, retry: press };

const labels = ['Elige tu pizza', 'Elige tu bebida', 'Agrega más'];

const pizzas = [
  { id: 1, name: 'Pepperoni' },
  {
    id: 2,
    name: 'Cuatro Estaciones con Jamón Serrano, Champiñones, Aceitunas y Tomate Fresco',
    delta: 3000,
  },
];

const Pizza = () => {
  const [chosenId, choose] = useState(1);
  return (
    <ProductBuilder
      steps={{ labels, position: 0 }}
      backgroundImage={pictures.pizza_offer_background}
      buttonLabel="Siguiente"
      price={price}
      isCompleted
      onPress={press}
    >
      <SpecialitySelector items={pizzas} chosenId={chosenId} side="all" onChoose={({ id }) => choose(id)} />
    </ProductBuilder>
  );
};

const Drink = () => {
  const [chosenId, choose] = useState<number>();
  return (
    <ProductBuilder
      steps={{ labels, position: 1 }}
      backgroundImage={pictures.drink_offer_background}
      buttonLabel="Siguiente"
      price={price}
      isCompleted={chosenId !== undefined}
      onPress={press}
    >
      <ChoiceList
        items={[
          { id: 1, name: 'Cola' },
          { id: 2, name: 'Agua mineral' },
        ]}
        chosenId={chosenId}
        optional
        paused={false}
        onChoose={item => choose(item?.id)}
      />
    </ProductBuilder>
  );
};

export const height = 640;

export const examples = {
  'A step with a pizza': Pizza,
  'A step that lacks something, until a press': Drink,
  'Without a price': () => (
    <ProductBuilder
      backgroundImage={pictures.edit_your_own_pizza}
      buttonLabel="Agregar"
      price={{ ...price, hasFailed: true }}
      isCompleted
      onPress={press}
    >
      <CustomText>La conexión ha fallado.</CustomText>
    </ProductBuilder>
  ),
};
