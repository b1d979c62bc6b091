import { pictures } from '@assets';
import { Card } from '@components/Card';
import { DesignSystemText } from '@components/DesignSystemText';
import { MenuItemPicture } from '@components/MenuItemPicture';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { ownTexts } from '@translations/tables';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DiscountBadge } from './DiscountBadge';

const strings = ownTexts({ add: 'Agregar {{0}}' }, { add: 'Adicionar {{0}}' });

/** Passes on the view of a product, by the product's id. */
export type GetItemRef = (view: View, key: 'menuableId', menuableId: number) => void;

const GAP = 6;

/** How far the control overlaps the picture. */
const OVERLAP = 20;

interface Props {
  /** The product, with the selected variant's discount if it has none of its own. */
  item: MenuEntry;
  /** An overlay on the picture that tells why the product isn't available now. */
  obstacle?: ReactNode;
  /** The control for the product's variant, on the picture's lower edge. */
  control?: ReactNode;
  /** An element beside the name. */
  note?: ReactNode;
  /** Elements beside the button. */
  children?: ReactNode;
  isAdded?: boolean;
  disabled?: boolean;
  onAdd: () => unknown;
  getItemRef?: GetItemRef;
}

/** A product across the whole width of the screen, with a button that adds it to the cart. */
export const MenuItemDetails = (props: Props) => {
  const { item, control, isAdded = false, disabled = false, getItemRef } = props;
  const { name, pictures: photos, loyaltyMultiplier } = item.menuable;
  const { menuDiscount, initialPrice } = (item.menuDiscount ? item : findSelectedVariant(item)) ?? {};
  const hasDiscount = menuDiscount !== undefined && menuDiscount > 0;
  const keep = (view: View | null) => {
    if (view) getItemRef?.(view, 'menuableId', item.menuableId);
  };
  return (
    <View ref={keep} style={styles.card}>
      <View>
        <MenuItemPicture
          pictures={photos}
          isSelected={isAdded}
          multiplier={loyaltyMultiplier}
          obstacle={props.obstacle}
        />
        {hasDiscount && (
          <View style={[styles.badge, control ? styles.aboveControl : undefined]}>
            <DiscountBadge menuDiscount={menuDiscount} initialPrice={initialPrice} />
          </View>
        )}
      </View>
      {control && <Card style={styles.control}>{control}</Card>}
      <View style={styles.row}>
        <DesignSystemText sHeading style={styles.rest}>
          {name}
        </DesignSystemText>
        {props.note}
      </View>
      <View style={styles.row}>
        <View style={styles.rest}>{props.children}</View>
        <Touchable
          disabled={isAdded || disabled}
          aria-label={strings.ADD(name)}
          hitSlop={8}
          onPress={props.onAdd}
        >
          <PictureView
            source={isAdded ? pictures.card_added : pictures.card_add}
            style={[styles.button, disabled && !isAdded && styles.off]}
          />
        </Touchable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: GAP, padding: 16 },
  badge: { position: 'absolute', right: 12, bottom: -6 },
  aboveControl: { bottom: OVERLAP + 6 },
  control: { marginTop: -OVERLAP - GAP, marginHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rest: { flex: 1 },
  button: { width: 32, height: 32 },
  off: { opacity: 0.4, filter: 'grayscale(1)' },
});
