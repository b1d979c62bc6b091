import { pictures } from '@assets';
import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { CustomText } from '@components/CustomText';
import { TaggedSectionTitle } from '@components/PizzaCustomizer/TaggedSectionTitle';
import { SimpleCheckbox } from '@components/SimpleCheckbox';
import type { OptionItem } from '@services/models/option';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { settingsActions } from '@state/settings/actions';
import { useToggle } from '@utils/useToggle';
import { View } from 'react-native';
import { ListSectionTitle } from '../../src/app/unused/ListSectionTitle';

const kinds: OptionItem[] = [
  { id: 1, name: 'Casa', option: 'home', icon: pictures.ic_house },
  { id: 2, name: 'Trabajo', option: 'work', icon: pictures.ic_apt },
  { id: 3, name: 'Pareja', option: 'couple', icon: pictures.ic_heart },
  { id: 4, name: 'Otro', option: 'other', icon: pictures.ic_loc },
];

const sizes: OptionItem[] = [
  { id: 1, name: 'Mediana', option: 'medium', delta: 0 },
  { id: 2, name: 'Familiar', option: 'family', delta: 3490 },
  { id: 3, name: 'Extra grande para compartir', option: 'extra_large', delta: 6990 },
];

const toppings: OptionItem[] = [
  { id: 11, name: 'Champiñones', priceModifier: true, delta: 1290, icon: pictures.ic_vegetarian },
  { id: 12, name: 'Pepperoni', priceModifier: true, delta: 1490, icon: pictures.ic_hot },
  { id: 13, name: 'Tomates secos marinados', priceModifier: true, delta: 0 },
  { id: 14, name: 'Burrata', priceModifier: true, delta: 2990, unavailableForHalves: true },
  { id: 15, name: 'Albahaca' },
];

/** Shows the kinds of checkboxes. Step-by-step orders hide the options that can't be selected. */
const Kinds = () => {
  const values = useAppSelector(({ settings }) => settings.remoteConfigValues);
  const dispatch = useAppDispatch();
  const toggle = () =>
    dispatch(
      settingsActions.setRemoteConfigValues({ ...values, showOrderBuilder: !values.showOrderBuilder }),
    );
  return (
    <View>
      <CustomCheckboxList
        items={kinds}
        defaultValue={kinds[0]}
        enabledItems={['home', 'work', 'other']}
        itemListStyle={{ justifyContent: 'space-between' }}
        checkboxContainerStyle={{ width: '45%' }}
        checkboxTextProps={{ secondary: true }}
      />
      <CustomText link onPress={toggle}>
        Mostrar u ocultar lo que no se puede elegir
      </CustomText>
    </View>
  );
};

const Ticks = () => {
  const [selected, toggle] = useToggle(true);
  return (
    <View style={{ flexDirection: 'row', gap: 15 }}>
      <SimpleCheckbox selected={selected} onPress={toggle} accessibilityLabel="Usar saldo" />
      <SimpleCheckbox selected={!selected} onPress={toggle} accessibilityLabel="No usar saldo" />
      <SimpleCheckbox loading selected={selected} onPress={toggle} accessibilityLabel="Cargando" />
      <SimpleCheckbox loading selected={!selected} onPress={toggle} accessibilityLabel="Cargando" />
    </View>
  );
};

const Titles = () => {
  const [invalid, toggle] = useToggle(true);
  const title = 'Salsa Base';
  return (
    <View style={{ gap: 10 }}>
      <ListSectionTitle title={title} error="Debes elegir una opción" invalid={invalid} />
      <TaggedSectionTitle title={title} tag="Requerido" invalid={invalid} />
      <CustomText link onPress={toggle}>
        Elegir o no
      </CustomText>
    </View>
  );
};

export const examples = {
  'One choice, some out of reach': Kinds,
  'One choice, with prices': () => (
    <CustomCheckboxList title="Tamaño" items={sizes} defaultValue={sizes[1]} />
  ),
  'Any number, with sides on a long press': () => (
    <CustomCheckboxList title="Ingredientes" items={toppings} multiOption enabledTooltip />
  ),
  'For one half': () => (
    <CustomCheckboxList items={toppings} multiOption enabledTooltip enabledTooltipSide="right" />
  ),
  Paused: () => <CustomCheckboxList items={sizes} defaultValue={sizes[0]} paused />,
  'Disabled, with an error': () => (
    <CustomCheckboxList items={sizes} disabled invalid error="Elige un tamaño para continuar" />
  ),
  'Titles, with a choice missing': Titles,
  'Tick boxes': Ticks,
};
