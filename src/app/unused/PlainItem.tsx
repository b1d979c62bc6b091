import { CustomText } from '@components/CustomText';
import { type GetItemRef, MenuItemDetails } from '@components/MenuItemDetails';
import { DashedSeparator } from '@components/MenuItemDetails/DashedSeparator';
import { isRealPizza } from '@constants/products';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import type { PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { StyleSheet, View } from 'react-native';
import { MenuItemDescription } from './MenuItemDescription';
import { NutritionalInfoButton } from './NutritionalInfoButton';
import { Portions } from './Portions';
import { strings } from './strings';
import { VariantDropdown } from './VariantDropdown';

interface Props {
  item: MenuEntry;
  isFreeProduct?: boolean;
  loading?: boolean;
  benefitsByUserLevel?: readonly PizzaDiscount[];
  getItemRef?: GetItemRef;
  /** Opens the dialog for customising a pizza. */
  onModifyMenu: () => unknown;
  /** Adds the selected variant to the cart. */
  onAddItemToCart: () => unknown;
}

/** A product of the menu in its selected variant. */
export const PlainItem = (props: Props) => {
  const { item, loading, isFreeProduct, onModifyMenu, onAddItemToCart } = props;
  const { name, category } = item.menuable;
  const nutritionalInfo = findSelectedVariant(item)?.menuable.nutritionalInfo;
  return (
    <MenuItemDetails
      item={item}
      getItemRef={props.getItemRef}
      control={<VariantDropdown menuId={item.id} variants={item.variants} isFreeProduct={isFreeProduct} />}
      note={<Portions item={item} />}
      disabled={loading}
      onAdd={() => onAddItemToCart()}
    >
      <MenuItemDescription item={item} benefitsByUserLevel={props.benefitsByUserLevel}>
        {isRealPizza(category) && (
          <View style={styles.row}>
            <CustomText
              link
              onPress={onModifyMenu}
              textProps={{ 'aria-label': `${strings.MODIFY_DESCRIPTION()}, ${name}` }}
            >
              {strings.MODIFY_DESCRIPTION()}
            </CustomText>
            {nutritionalInfo && (
              <>
                <DashedSeparator amount={3} />
                <NutritionalInfoButton name={name} nutritionalInfo={nutritionalInfo} />
              </>
            )}
          </View>
        )}
      </MenuItemDescription>
    </MenuItemDetails>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
