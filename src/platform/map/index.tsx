import { Image, Platform, StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { HuaweiMap, useHasHMS } from './huawei';
import { keyOf, useGliding } from './pins';
import type { MapContent, MapPin, MapProps } from './types';

export type { MapPin, MapProps } from './types';

/** The height of a few streets in degrees. */
const DELTA = 0.003;

const MIDDLE = { x: 0.5, y: 0.5 };

/**
 * An iPhone's map can't load a picture by itself, so there the picture is a view inside the marker. Its middle marks the
 * place, unless it is moved up.
 */
const Pin = ({ pin }: { pin: MapPin }) => {
  const { image, isDisc } = pin;
  const coordinate = useGliding(pin);
  if (Platform.OS !== 'ios' || image === undefined) {
    return <Marker coordinate={coordinate} image={image} anchor={isDisc ? MIDDLE : undefined} />;
  }
  const { height } = Image.resolveAssetSource(image);
  return (
    <Marker coordinate={coordinate} centerOffset={{ x: 0, y: isDisc ? 0 : -height / 2 }}>
      <Image source={image} />
    </Marker>
  );
};

/** Google's map on Android, Apple's on iPhones. */
const PlatformMap = ({ center, pins, span = DELTA, canMove = false }: MapContent) => (
  <MapView
    initialRegion={{ ...center, latitudeDelta: span, longitudeDelta: span }}
    scrollEnabled={canMove}
    pitchEnabled={canMove}
    style={StyleSheet.absoluteFill}
  >
    {pins.map(pin => (
      <Pin key={keyOf(pin)} pin={pin} />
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
