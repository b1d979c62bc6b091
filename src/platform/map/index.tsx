import { StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import type { MapProps } from './types';

export type { MapPin, MapProps } from './types';

/** Some streets, in degrees. */
const DELTA = 0.003;

/** The phone's map. */
export const StreetMap = ({ label, center, pins, canMove = false, style }: MapProps) => (
  <View accessible accessibilityLabel={label} style={style}>
    <MapView
      region={{ ...center, latitudeDelta: DELTA, longitudeDelta: DELTA }}
      scrollEnabled={canMove}
      pitchEnabled={false}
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
