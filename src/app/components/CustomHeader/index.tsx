/*
 * Shows a one-line summary of the current delivery choice, and a press on it opens the address
 * screen. The delivery type in the store picks the icon and the label, and `placeOf` picks the
 * text after them from the address, the pickup point or the shop. The component holds no state of
 * its own, so it changes only with the store or the language tables.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { isDelivery, isPointDeliveryType } from '@services/delivery/dispatchTypes';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import type { RootState } from '@state/rootState';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { ownTexts } from '@translations/tables';
import { StyleSheet } from 'react-native';

/**
 * Three entries of the last table below share this object, so an edit here changes the wording for
 * all three.
 */
const inShop = { pickUp: 'Retiro en Tienda:' };

const strings = ownTexts(
  {
    delivery: 'Delivery a:',
    pickUp: 'Recoger en Local:',
    selectAddress: 'Seleccione una tienda',
    hotspot: 'Retiro en espacio público:',
    ziduruvar: 'Delivery a tu auto:',
    withoutLocation: 'Ingrese su dirección',
  },
  {
    delivery: 'Entregar a:',
    pickUp: 'Levantamento na loja:',
    selectAddress: 'Seleciona uma loja',
    hotspot: 'Retirada em espaço público:',
    ziduruvar: 'Entrega no seu carro:',
    withoutLocation: 'Digite seu endereço',
  },
  { cl: { pickUp: 'Retiro en Local:' }, pa: inShop, gt: inShop, cr: inShop },
);

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

/**
 * The labels are stored as functions and called during rendering, so the text is not fixed when
 * the module loads. The `Record` type makes the compiler demand an entry for every delivery type.
 */
const deliveryTypeInfo: Record<DeliveryType, { icon: number; label: () => string }> = {
  [IN_STORE]: { icon: pictures.ic_local, label: strings.PICK_UP },
  [KZ_DELIVERY]: { icon: pictures.ic_delivery, label: strings.DELIVERY },
  [HOTSPOT]: { icon: pictures['ic_local-hotspot'], label: strings.HOTSPOT },
  [ZIDURUVAR]: { icon: pictures.car, label: strings.ZIDURUVAR },
};

/** Returns the address or the place of the next order. */
const placeOf = ({ auth, delivery }: RootState) => {
  const { deliveryType, selectedPointDelivery, selectedStore } = delivery;
  // `||` rather than `??` makes an empty address fall back to the prompt too, so the row doesn't
  // end up blank.
  if (isDelivery(deliveryType)) return auth.activeAddress.textAddress || strings.WITHOUT_LOCATION();
  if (isPointDeliveryType(deliveryType)) {
    // Only the point itself may be absent here; a selected point must have a `store`.
    return selectedPointDelivery?.store.name || strings.WITHOUT_LOCATION();
  }
  // Takes whatever the two checks above let through. With no store selected, the Spanish table
  // gives "Seleccione una tienda".
  return selectedStore?.name || strings.SELECT_ADDRESS();
};

/** The menu's header, which shows where the order goes and lets the customer change it. */
export const CustomHeader = () => {
  const dispatch = useAppDispatch();
  const type = useAppSelector(({ delivery }) => delivery.deliveryType);
  // The selector returns a string, so replaced state objects that yield the same text still
  // compare as equal.
  const place = useAppSelector(placeOf);
  // Without a delivery type there is no icon or label, but the place and the arrow remain and the
  // row can still be pressed.
  const info = type ? deliveryTypeInfo[type] : undefined;
  return (
    <Touchable
      onPress={() => dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true } }))}
      style={styles.row}
    >
      {info && <PictureView source={info.icon} style={styles.icon} />}
      {info && (
        <CustomText borderless textProps={{ numberOfLines: 1 }} style={styles.label}>
          {info.label()}
        </CustomText>
      )}
      <CustomText borderless textProps={{ numberOfLines: 1, ellipsizeMode: 'tail' }} style={styles.place}>
        {place}
      </CustomText>
      <PictureView source={pictures.ic_angle_down_grey} style={[styles.icon, styles.arrow]} />
    </Touchable>
  );
};

/**
 * A long label may take up to 75% of the row and doesn't shrink. The place gives way instead and
 * is cut off with an ellipsis.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: '100%',
    paddingHorizontal: 20,
    // The ring of the keyboard's focus would lie beyond the header.
    outlineOffset: -3,
  },
  icon: { width: 20, height: 16, marginBottom: 2, tintColor: colors.white },
  label: { ...fonts.headerTypeFont, flexShrink: 0, maxWidth: '75%', paddingHorizontal: 5 },
  place: { ...fonts.headerLocationFont, flexShrink: 1 },
  arrow: { marginLeft: 5 },
});
