/*
 * Shows one row for a cart line that can be upgraded, and uses the same cart action to accept the
 * upgrade and to take it back. The presence of `upsellingVariantUndo` on the line tells the two
 * states apart, and it decides the label, the layout and the logged event. While prices are
 * loading, the row is dimmed and can't be pressed.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { byCountry } from '@constants/countries';
import { crusts } from '@constants/products';
import { switchVariant, upgradedProduct } from '@services/cart/upselling';
import { isOfferLine, type OfferLine, type ProductLine, type UpsellingVariant } from '@services/models/cart';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { getVariantLabel } from '@state/analytics/upselling';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { strings as accessibility } from '@translations/accessibility';
import { strings } from '@translations/cart';
import { formatMoneyNoSpace } from '@utils/money';
import { StyleSheet, View } from 'react-native';

/**
 * Where this is false, a stuffed crust gets the general text for a size or a crust.
 */
const tellsStuffed = byCountry({ cl: true }, false);

type Line = ProductLine | OfferLine;

const getUpsellingLabel = (line: Line, variant: UpsellingVariant, isTaken: boolean) => {
  const { size, crust } = variant;
  const what = isOfferLine(line) ? 'COMBO' : 'PIZZA';
  // Stuffed crust is tested before size, so it wins if a variant has both. A size upgrade that was
  // accepted on a single product gives UPSELLING_PIZZA_SIZE_SELECTED.
  const kind = tellsStuffed && crust === crusts.STUFFED ? 'STUFFED' : size ? 'SIZE' : 'CRUST';
  const text = strings[`UPSELLING_${what}_${kind}${isTaken ? '_SELECTED' : ''}`];
  const undo = line.upsellingVariantUndo?.undo;
  // Only an offer names the product concerned. Once the upgrade is taken, that product is looked
  // up with the undo variant, if there is one.
  const product = isOfferLine(line) ? upgradedProduct(line, isTaken && undo ? undo : variant) : undefined;
  return text(getVariantLabel(variant), product?.name);
};

/** Offers an upgrade of a line, or the way back from an accepted one. */
export const UpsellingRow = ({ line }: { line: Line }) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const { upsellingVariant, upsellingVariantUndo } = line;
  const isTaken = upsellingVariantUndo !== undefined;
  // An accepted upgrade comes before a new offer, so the row keeps describing what can be undone.
  const variant = upsellingVariantUndo?.variant ?? upsellingVariant;
  if (!variant) return null;

  // The event is logged only after the cart has really changed. `line` is still the one from
  // before the change, so an undo variant on it means that the upgrade has just been removed, and
  // its absence that it has been added.
  const change = async () => {
    const isChanged = await dispatch(cartActions.replaceCartItem(line, switchVariant(line)));
    if (!isChanged) return;
    if (upsellingVariantUndo) dispatch(logEvent(EVENTS.UPSELLING_REMOVED({ ...line, upsellingVariantUndo })));
    else if (upsellingVariant) dispatch(logEvent(EVENTS.UPSELLING_ADDED({ ...line, upsellingVariant })));
  };

  const content = (
    <>
      <View>
        <PictureView source={pictures.upsell} style={styles.picture} />
        {isTaken && <PictureView source={pictures.upsell_check} style={styles.check} />}
      </View>
      <CustomText textProps={{ numberOfLines: 3 }} style={[styles.text, isBusy && styles.busyText]}>
        {getUpsellingLabel(line, variant, isTaken)}
        <CustomText bold style={[styles.text, isBusy && styles.busyText]}>
          {strings.UPSELLING_PRICE(formatMoneyNoSpace(variant.deltaPrice))}
        </CustomText>
        {line.quantity > 1 && strings.UPSELLING_EACH_ONE()}
      </CustomText>
    </>
  );

  // An offer can be accepted by pressing anywhere on the row.
  if (!isTaken) {
    return (
      <Touchable disabled={isBusy} onPress={change} style={[styles.row, isBusy && styles.busy]}>
        {content}
      </Touchable>
    );
  }
  // Once taken, only the small icon reacts, so a stray press on the row doesn't undo the upgrade.
  // The icon is 20 wide, and a `hitSlop` of 12 on each side makes its touch area 44.
  return (
    <View style={[styles.row, styles.taken, isBusy && styles.busy]}>
      {content}
      <Touchable
        disabled={isBusy}
        onPress={change}
        hitSlop={12}
        aria-label={`${accessibility.DELETE_ITEM()} ${getVariantLabel(variant)}`}
      >
        <PictureView source={pictures.upsell_remove} style={styles.remove} />
      </Touchable>
    </View>
  );
};

/**
 * The row has a minimum height and no fixed one, since the label may take three lines: 3 × 19 plus
 * 12 of padding is 69.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: scale(60),
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: colors.success50,
  },
  taken: { borderWidth: 1, borderColor: colors.success300 },
  busy: { opacity: 0.5 },
  picture: { width: scale(42), height: scale(42) },
  check: { position: 'absolute', top: -4, right: -4, width: scale(13), height: scale(13) },
  text: { flex: 1, fontSize: 14, lineHeight: 19, color: colors.basil500 },
  busyText: { color: colors.gray },
  remove: { width: 20, height: 20 },
});
