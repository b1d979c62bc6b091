import { CustomText } from '@components/CustomText';
import { NutritionalTags } from '@components/NutritionalTags';
import { LevelTag } from '@screens/Menu/components/LevelTag';
import { discountNote } from '@screens/Menu/discountNote';
import type { MenuEntry } from '@services/models/menu';
import { useAppSelector } from '@state/hooks';
import type { PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { shouldShowLoyalty } from '@state/settings/switches';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  item: MenuEntry;
  benefitsByUserLevel?: readonly PizzaDiscount[];
  /** Elements below the texts. */
  children?: ReactNode;
}

/** A product's description, with the discount of the customer's level. */
export const MenuItemDescription = ({ item, benefitsByUserLevel = [], children }: Props) => {
  const { menuable } = item;
  const tags = menuable.foodType ?? [];
  const note = useAppSelector(shouldShowLoyalty) ? discountNote(benefitsByUserLevel, item) : null;
  return (
    <View style={styles.column}>
      {(tags.length > 0 || note !== null) && (
        <View style={styles.tags}>
          {tags.length > 0 && <NutritionalTags tags={tags} />}
          {note !== null && <LevelTag text={note} />}
        </View>
      )}
      <CustomText secondary textProps={{ numberOfLines: 4 }}>
        {menuable.description || item.description}
      </CustomText>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
