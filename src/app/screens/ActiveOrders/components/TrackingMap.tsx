import { markers } from '@assets/markers';
import { CustomText } from '@components/CustomText';
import type { Position } from '@platform/location';
import { CustomMap } from '@platform/map';
import { formatLocation } from '@services/delivery/geocoding';
import type { Order } from '@services/models/order';
import type { Store } from '@services/models/store';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { strings } from '@translations/orders';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Tracking = NonNullable<Order['trackingInfo']>;

/** Returns the height in degrees that shows all places around the centre. */
const spanOf = (middle: Position, places: readonly Position[]) =>
  0.002 +
  2 *
    Math.max(
      ...places.flatMap(({ latitude, longitude }) => [
        Math.abs(latitude - middle.latitude),
        Math.abs(longitude - middle.longitude),
      ]),
    );

interface Props {
  order: Order;
  tracking: Tracking;
  store?: Store;
}

/** A map with the courier, the store and the customer. */
export const TrackingMap = ({ order, tracking, store }: Props) => {
  const { deliveryLatitude, deliveryLongitude } = order;
  const courier = formatLocation(tracking);
  const pins = [
    ...(deliveryLatitude && deliveryLongitude
      ? [{ latitude: deliveryLatitude, longitude: deliveryLongitude, image: markers.marker_end }]
      : []),
    { ...courier, image: markers.marker_courier, name: 'courier' },
    // The last pin is on top, so that the courier is visible at the store.
    ...(store ? [{ ...store.coordinate, image: markers.marker_store }] : []),
  ].map(pin => ({ ...pin, isDisc: true }));
  // At first the map shows the courier and the whole way. After that only the customer moves it.
  const [{ center, span }] = useState(() => ({ center: courier, span: spanOf(courier, pins) }));
  return (
    <View style={styles.section}>
      {tracking.queueSize > 0 && (
        <CustomText center style={styles.notice}>
          {strings.ANOTHER_ORDER_BEFORE()}
        </CustomText>
      )}
      <CustomMap
        label={strings.ORDER_DELIVERY()}
        center={center}
        pins={pins}
        span={span}
        canMove
        style={styles.map}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { width: '100%', gap: 6 },
  notice: { padding: 6, borderRadius: 10, fontSize: 12, backgroundColor: colors.wildSand },
  map: { height: scale(270), borderWidth: 1, borderColor: colors.alto, borderRadius: 10 },
});
