import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { OverlayModal } from '@components/OverlayModal';
import { PictureView } from '@components/PictureView';
import { PointsMultiplier } from '@components/PointsMultiplier';
import { ProductPicture } from '@components/ProductPicture';
import { Separator } from '@components/Separator';
import { Touchable } from '@components/Touchable';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  entry: MenuEntry;
  /** Tells whether it is in the cart now. */
  onAdd: (entry: MenuEntry) => Promise<boolean>;
}

/** A product that can be added once, in one of its versions. */
export const PromotedProduct = ({ entry, onAdd }: Props) => {
  const { menuable, variants = [] } = entry;
  const [selectedVariantId, setSelectedVariantId] = useState(variants[0]?.id);
  const [isChoosing, setIsChoosing] = useState(false);
  const [isAdded, setIsAdded] = useState(false);
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const variant = findSelectedVariant({ ...entry, selectedVariantId });
  const shown = variant ?? entry;
  const discount = entry.menuDiscount || variant?.menuDiscount;

  const add = async (variantId?: number) => {
    setIsChoosing(false);
    if (variantId !== undefined) setSelectedVariantId(variantId);
    if (await onAdd({ ...entry, selectedVariantId: variantId })) setIsAdded(true);
  };

  return (
    <View style={styles.card}>
      <View>
        <ProductPicture pictures={menuable.pictures} style={styles.picture} />
        <PointsMultiplier factor={menuable.loyaltyMultiplier} />
      </View>
      {Boolean(discount) && (
        <View style={styles.discount}>
          <CustomText bold style={styles.discountText}>{`-${discount}%`}</CustomText>
          <CustomText style={[styles.discountText, styles.before]}>
            {formatMoney(entry.menuDiscount ? entry.initialPrice : variant?.initialPrice)}
          </CustomText>
        </View>
      )}
      <DesignSystemText sHeading>{menuable.name}</DesignSystemText>
      <View style={styles.row}>
        <CustomText secondary style={styles.version}>
          {variant ? getVariantName(variant) : getVariantName(menuable)}
        </CustomText>
        <DesignSystemText sHeading>{formatMoney(shown.price)}</DesignSystemText>
        <Touchable
          disabled={isAdded || isBusy}
          aria-label={strings.ADD(menuable.name)}
          hitSlop={8}
          onPress={() => (variants.length > 0 ? setIsChoosing(true) : add())}
          style={isBusy && !isAdded && styles.busy}
        >
          <PictureView source={isAdded ? pictures.card_added : pictures.card_add} style={styles.button} />
        </Touchable>
      </View>
      <OverlayModal
        visible={isChoosing}
        closeOnOverlayPress
        onRequestClose={() => setIsChoosing(false)}
        containerStyle={styles.overlay}
      >
        <ScrollView style={styles.list}>
          {variants.map((each, index) => (
            <View key={each.id}>
              {index > 0 && <Separator />}
              <Touchable onPress={() => add(each.id)} style={styles.option}>
                <CustomText>{`${getVariantName(each)} ${formatMoney(each.price)}`}</CustomText>
              </Touchable>
            </View>
          ))}
        </ScrollView>
      </OverlayModal>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 6, padding: 16 },
  picture: { height: 140, borderRadius: 6 },
  discount: {
    position: 'absolute',
    top: 130,
    right: 24,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.thunderbird,
  },
  discountText: { fontSize: 13, color: colors.white },
  before: { textDecorationLine: 'line-through' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  version: { flex: 1 },
  button: { width: 32, height: 32 },
  busy: { opacity: 0.4 },
  overlay: { padding: 20 },
  list: { flexGrow: 0, maxHeight: 500, width: '100%', borderRadius: 6, backgroundColor: colors.white },
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
});
