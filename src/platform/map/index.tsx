import { StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { HuaweiMap, useHasHMS } from './huawei';
import type { MapContent, MapProps } from './types';

export type { MapPin, MapProps } from './types';

/** Some streets, in degrees. */
const DELTA = 0.003;

/** Google's or Apple's. */
const PlatformMap = ({ center, pins, span = DELTA, canMove = false }: MapContent) => (
  <MapView
    initialRegion={{ ...center, latitudeDelta: span, longitudeDelta: span }}
    scrollEnabled={canMove}
    pitchEnabled={canMove}
    style={StyleSheet.absoluteFill}
  >
    {pins.map(({ image, ...coordinate }) => (
      <Marker
        key={`${coordinate.latitude},${coordinate.longitude},${image}`}
        coordinate={coordinate}
        image={image}
      />
    ))}
  </MapView>
);

/** The phone's map. */
export const CustomMap = ({ label, style, ...content }: MapProps) => {
  const DeviceMap = useHasHMS() ? HuaweiMap : PlatformMap;
  const { latitude, longitude } = content.center;
  return (
    <View accessible accessibilityLabel={label} style={style}>
      {/* A map that the customer moves stays where it was left. */}
      <DeviceMap key={`${latitude},${longitude}`} {...content} />
    </View>
  );
};
