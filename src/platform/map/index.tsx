import { StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import type { MapProps } from './types';

export type { MapPin, MapProps } from './types';

/** Some streets, in degrees. */
const DELTA = 0.003;

/** The phone's map. */
export const StreetMap = ({ label, center, pins, span = DELTA, canMove = false, style }: MapProps) => (
  <View accessible accessibilityLabel={label} style={style}>
    <MapView
      // A map that the customer moves stays where it was left.
      key={`${center.latitude},${center.longitude}`}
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
  </View>
);
