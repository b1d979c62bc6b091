import { requireNativeView, requireOptionalNativeModule } from 'expo';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, type ViewProps } from 'react-native';
import type { Position } from '../location';
import type { MapContent, MapPin } from './types';
import { zoomFor } from './zoom';

interface NativeProps extends ViewProps {
  center: Position;
  zoom: number;
  canMove: boolean;
  /** The map's pins, with the addresses of their pictures. */
  pins: readonly (Omit<MapPin, 'image'> & { image?: string })[];
}

/** The native module, which only Android builds with Huawei's keys contain. */
const services = requireOptionalNativeModule<{ isAvailable: () => Promise<boolean> }>('HuaweiMap');
const NativeMap = services && requireNativeView<NativeProps>('HuaweiMap');

/** Whether the phone has Huawei's services. The result is false until the phone has answered. */
export const useHasHMS = () => {
  const [hasHMS, setHasHMS] = useState(false);
  useEffect(() => {
    services?.isAvailable().then(setHasHMS, () => undefined);
  }, []);
  return hasHMS;
};

/** The zoom at which a map shows a few streets. */
const NEAR = 16;

export const HuaweiMap = ({ center, pins, span, canMove = false }: MapContent) =>
  NativeMap && (
    <NativeMap
      center={center}
      zoom={span === undefined ? NEAR : zoomFor(span)}
      canMove={canMove}
      pins={pins.map(({ image, ...pin }) => ({
        ...pin,
        image: image === undefined ? undefined : Image.resolveAssetSource(image).uri,
      }))}
      style={StyleSheet.absoluteFill}
    />
  );
