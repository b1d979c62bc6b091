import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { RadioOption } from '@components/RadioOption';
import { TaggedTitle } from '@components/TaggedTitle';
import { Touchable } from '@components/Touchable';
import type { MenuEntry } from '@services/models/menu';
import type { Composition, Half } from '@services/pizza/composition';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { back, navigate } from '@state/nav/actions';
import { pizzasBesideOther } from '@state/pizza/compose';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { ScrollView, StyleSheet, View } from 'react-native';

interface Props {
  composition: Composition;
  half: Half;
  onChoose: (pizza: MenuEntry) => void;
}

/** Says which pizza a half is of, and lets the customer choose another. */
export const SpecialtySelector = ({ composition, half, onChoose }: Props) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const pizzas = pizzasBesideOther(menu, composition, half);
  const chosen = pizzas.find(({ menuable }) => menuable.id === composition.halves?.[half].productId);
  if (pizzas.length < 2) return null;

  const choose = (pizza: MenuEntry) => {
    dispatch(back());
    if (pizza !== chosen) onChoose(pizza);
  };
  const open = () =>
    dispatch(
      navigate({
        routeName: 'NestedModal',
        params: {
          content: (
            <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
              {pizzas.map(pizza => (
                <RadioOption
                  key={pizza.id}
                  title={pizza.menuable.name}
                  description={pizza.menuable.description}
                  selected={pizza === chosen}
                  onPress={() => choose(pizza)}
                />
              ))}
            </ScrollView>
          ),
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
      <TaggedTitle title={strings.SPECIALTY()} />
      <Touchable onPress={open} style={styles.field}>
        <View style={styles.texts}>
          <CustomText bold>{chosen?.menuable.name ?? strings.SELECTOR_HALF()}</CustomText>
          {Boolean(chosen?.menuable.description) && (
            <CustomText secondary textProps={{ numberOfLines: 1 }}>
              {chosen?.menuable.description}
            </CustomText>
          )}
        </View>
        <Icon name="chevron-down" size={16} color={colors.seaGreen} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  selector: { marginTop: 20 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.dustyGray,
    borderRadius: 10,
  },
  texts: { flex: 1 },
  list: { gap: 8, padding: 16 },
});
