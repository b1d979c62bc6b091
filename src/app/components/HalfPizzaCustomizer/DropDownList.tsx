import { DesignSystemText } from '@components/DesignSystemText';
import { RadioSign } from '@components/RadioSign';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { ScrollView, StyleSheet, View } from 'react-native';

interface Item {
  id: number;
  name: string;
  description?: string | null;
}

interface ItemProps {
  title: string;
  description?: string | null;
  isSelected: boolean;
  onPress: () => void;
}

const DropDownListItem = ({ title, description, isSelected, onPress }: ItemProps) => (
  <Touchable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.row}>
    <RadioSign
      selected={isSelected}
      size={16}
      color={colors.success500}
      style={[styles.sign, isSelected && styles.selected]}
    />
    <View style={styles.texts}>
      <DesignSystemText xsBodyBold textProps={{ numberOfLines: 1 }}>
        {title}
      </DesignSystemText>
      {Boolean(description) && (
        <DesignSystemText xxsBody textProps={{ numberOfLines: 2 }}>
          {description}
        </DesignSystemText>
      )}
    </View>
  </Touchable>
);

interface Props<Option extends Item> {
  items: readonly Option[];
  selectedItem?: Option;
  onSelect: (item: Option) => void;
}

/** A list of options, one below the other. */
export const DropDownList = <Option extends Item>({ items, selectedItem, onSelect }: Props<Option>) => (
  <ScrollView role="radiogroup" bounces={false} overScrollMode="never" contentContainerStyle={styles.list}>
    {items.map(item => (
      <DropDownListItem
        key={item.id}
        title={item.name}
        description={item.description}
        isSelected={item.id === selectedItem?.id}
        onPress={() => onSelect(item)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  texts: { flex: 1 },
  sign: { borderWidth: 1.5, borderColor: colors.grey200 },
  selected: { borderColor: colors.success500 },
});
