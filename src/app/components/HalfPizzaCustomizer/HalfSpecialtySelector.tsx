import { DesignSystemText } from '@components/DesignSystemText';
import type { MenuEntry } from '@services/models/menu';
import type { Composition, Half } from '@services/pizza/composition';
import { isOwnPizzaEntry, pizzasForHalves } from '@services/pizza/menuPizzas';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { back, navigate } from '@state/nav/actions';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';
import { DropDownList } from './DropDownList';
import { DropDownSelector } from './DropDownSelector';

interface Props {
  composition: Composition;
  half: Half;
  onChoose: (pizza: MenuEntry) => void;
}

/** Shows from which pizza a half is made, and lets the customer change it. */
export const HalfSpecialtySelector = ({ composition, half, onChoose }: Props) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const pizzas = pizzasForHalves(menu, composition, half).map(entry => ({
    id: entry.menuable.id,
    name: entry.menuable.name,
    // The description of a pizza that the customer designs is only true for whole pizzas.
    description: isOwnPizzaEntry(entry) ? undefined : entry.menuable.description,
    entry,
  }));
  const chosen = pizzas.find(({ id }) => id === composition.halves?.[half].productId);
  if (pizzas.length < 2) return null;

  const choose = (pizza: (typeof pizzas)[number]) => {
    dispatch(back());
    if (pizza !== chosen) onChoose(pizza.entry);
  };
  const open = () =>
    dispatch(
      navigate({
        routeName: 'NestedModal',
        params: {
          content: <DropDownList items={pizzas} selectedItem={chosen} onSelect={choose} />,
          wrapperModalProps: {
            title: strings.SPECIALTY(),
            shouldShowClose: true,
            styleContainer: { flex: 0.7 },
          },
        },
      }),
    );

  return (
    <View style={styles.selector}>
      <DesignSystemText xsBodyBold textProps={{ role: 'heading' }}>
        {strings.SPECIALTY()}
      </DesignSystemText>
      <DropDownSelector
        title={chosen?.name ?? strings.SELECTOR_HALF()}
        description={chosen?.description}
        onPress={open}
      />
    </View>
  );
};

const styles = StyleSheet.create({ selector: { gap: 10, marginTop: 20 } });
