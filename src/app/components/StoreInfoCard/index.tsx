import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { EstimatedDeliveryTime } from '@components/EstimatedDeliveryTime';
import { PickUpTime } from '@components/PickUpTime';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { isDelivery, isPointDeliveryType, isZiduruvar } from '@services/delivery/dispatchTypes';
import type { DispatchChoice } from '@services/models/delivery';
import { colors } from '@theme/colors';
import { strings } from '@translations/stores';
import { StyleSheet, View } from 'react-native';
import { PlaceLabel } from './PlaceLabel';

const icons: Record<DeliveryType, number> = {
  [DELIVERY_TYPES.KZ_DELIVERY]: pictures.ic_delivery,
  [DELIVERY_TYPES.IN_STORE]: pictures.ic_local,
  [DELIVERY_TYPES.HOTSPOT]: pictures['ic_local-hotspot'],
  [DELIVERY_TYPES.ZIDURUVAR]: pictures.car,
};

export interface StoreInfoCardProps {
  choice: DispatchChoice;
  /** The number in the list, starting with 1; absent for the delivery. */
  number?: number;
  /** The customer's address, for deliveries. */
  address?: string;
  selected: boolean;
  /** Whether the address is still incomplete, so that nothing can be delivered. */
  needsAddress?: boolean;
  onPress: (choice: DispatchChoice) => void;
  /** Shows the place on a map. */
  onOpenMap?: (choice: DispatchChoice) => void;
  /** Whether to leave out the estimated time. */
  hideTime?: boolean;
}

const Wait = ({ choice: { store, type } }: Pick<StoreInfoCardProps, 'choice'>) => {
  if (!('deliveryWaitTime' in store)) return null;
  if (!isDelivery(type)) return <PickUpTime store={store} />;
  return <EstimatedDeliveryTime estimatedTime={store.deliveryWaitTime} />;
};

/** A way of delivery, with its store or its public place. */
export const StoreInfoCard = (props: StoreInfoCardProps) => {
  const { choice, number, selected, needsAddress = false, onPress, onOpenMap, hideTime = false } = props;
  const { store, type } = choice;
  return (
    <View style={[styles.card, selected && styles.selected]}>
      <Touchable
        role="radio"
        aria-checked={selected}
        disabled={needsAddress}
        onPress={() => onPress(choice)}
        style={styles.choice}
      >
        <PictureView source={icons[type]} style={styles.icon} />
        <View style={styles.texts}>
          {!isDelivery(type) && <CustomText bold>{`${number}. ${store.name}`}</CustomText>}
          {isPointDeliveryType(type) && <PlaceLabel isZiduruvar={isZiduruvar(type)} />}
          <CustomText secondary textProps={{ numberOfLines: 3 }}>
            {isDelivery(type) ? props.address : store.textAddress}
          </CustomText>
          {needsAddress && <CustomText secondary>{strings.DELIVERY_DIRECTION_REQUIRED()}</CustomText>}
          {!needsAddress && !hideTime && <Wait choice={choice} />}
        </View>
      </Touchable>
      {onOpenMap && !isDelivery(type) && (
        <Touchable
          onPress={() => onOpenMap(choice)}
          aria-label={`${strings.SEE_MAP()}, ${store.name}`}
          style={styles.map}
        >
          <PictureView source={pictures.ic_localizacion} style={styles.pin} />
          <CustomText link style={styles.mapText}>
            {strings.SEE_MAP()}
          </CustomText>
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginBottom: 10,
    borderWidth: 1.5,
    borderColor: colors.alto,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.basil500 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { width: 24, height: 24, tintColor: colors.doveGray },
  texts: { flex: 1, gap: 2 },
  map: {
    width: 70,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.wildSand,
  },
  pin: { width: 14, height: 18, tintColor: colors.basil500 },
  mapText: { fontSize: 12, lineHeight: 16 },
});
