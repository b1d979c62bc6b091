import { type KeyboardEvent, type PointerEvent, useEffect, useRef, useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { build } from '../build';
import type { Position } from '../location';
import { keyOf, useGliding } from './pins';
import type { MapPin, MapProps } from './types';
import { zoomFor } from './zoom';

export type { MapPin, MapProps } from './types';

/** The width of a map tile, in points at a whole zoom level. */
const SQUARE = 256;
/** The zoom at which a phone shows a few streets. */
const NEAREST = 17;
const FARTHEST = 12;
const STEP = 60;

const squares = build.LOCAL_SERVICES_URL && new URL('/map', build.LOCAL_SERVICES_URL).href;

interface Point {
  x: number;
  y: number;
}

const zoomOf = (span: number | undefined) =>
  span === undefined ? NEAREST : Math.max(FARTHEST, Math.min(NEAREST, zoomFor(span)));

/** Converts a position to a point on the map of the whole world. */
const pointOf = ({ latitude, longitude }: Position, zoom: number): Point => {
  const size = SQUARE * 2 ** zoom;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  return {
    x: size * (radians(longitude) / (2 * Math.PI) + 0.5),
    y: size * (0.5 - Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI)),
  };
};

/** Lists the tiles of the size `side` that a part of the map covers in one direction. */
const touched = (start: number, length: number, side: number) => {
  const first = Math.floor(start / side);
  const count = Math.floor((start + length) / side) - first + 1;
  return Array.from({ length: count }, (_, index) => first + index);
};

const steps: Partial<Record<string, Point>> = {
  ArrowLeft: { x: -STEP, y: 0 },
  ArrowRight: { x: STEP, y: 0 },
  ArrowUp: { x: 0, y: -STEP },
  ArrowDown: { x: 0, y: STEP },
};

const Pin = ({ pin, zoom, corner }: { pin: MapPin; zoom: number; corner: Point }) => {
  const { x, y } = pointOf(useGliding(pin), zoom);
  return (
    <View style={[styles.place, { left: x - corner.x, top: y - corner.y }]}>
      {pin.image === undefined ? (
        <View style={styles.pin} />
      ) : (
        <Image source={pin.image} style={pin.isDisc ? styles.disc : styles.picture} />
      )}
    </View>
  );
};

/** A map of the local backend's tiles, which the customer can move by finger, mouse and arrow keys. */
export const CustomMap = ({ label, center, pins, span, canMove = false, style }: MapProps) => {
  const zoom = zoomOf(span);
  // Tiles only exist for whole zoom levels, and are scaled for those between.
  const step = Math.floor(zoom);
  const side = SQUARE * 2 ** (zoom - step);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [moved, setMoved] = useState<Point>({ x: 0, y: 0 });
  const grip = useRef<Point | null>(null);
  const { latitude, longitude } = center;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another place is shown from its middle
  useEffect(() => setMoved({ x: 0, y: 0 }), [latitude, longitude]);

  const middle = pointOf(center, zoom);
  const corner = { x: middle.x + moved.x - size.width / 2, y: middle.y + moved.y - size.height / 2 };
  const move = ({ x, y }: Point) => setMoved(before => ({ x: before.x + x, y: before.y + y }));

  const handlers = canMove && {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      move(step);
    },
    onPointerDown: (event: PointerEvent) => {
      grip.current = { x: event.clientX, y: event.clientY };
      event.currentTarget.setPointerCapture(event.pointerId);
    },
    onPointerMove: ({ clientX: x, clientY: y }: PointerEvent) => {
      if (!grip.current) return;
      move({ x: grip.current.x - x, y: grip.current.y - y });
      grip.current = { x, y };
    },
    onPointerUp: () => {
      grip.current = null;
    },
  };

  return (
    <View
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout)}
      style={[styles.map, style]}
    >
      <div
        role="img"
        aria-label={label}
        {...handlers}
        style={{ position: 'absolute', inset: 0, touchAction: canMove ? 'none' : undefined }}
      >
        {size.width > 0 &&
          squares !== '' &&
          touched(corner.y, size.height, side).flatMap(row =>
            touched(corner.x, size.width, side).map(column => (
              <img
                key={`${column}/${row}`}
                alt=""
                draggable={false}
                src={`${squares}/${step}/${column}/${row}.svg`}
                style={{
                  position: 'absolute',
                  left: column * side - corner.x,
                  top: row * side - corner.y,
                  width: side,
                  height: side,
                }}
              />
            )),
          )}
        {pins.map(pin => (
          <Pin key={keyOf(pin)} pin={pin} zoom={zoom} corner={corner} />
        ))}
      </div>
    </View>
  );
};

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#e6ebe1' },
  place: { position: 'absolute', width: 0, height: 0 },
  /** The pin's picture keeps its own size. */
  picture: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-100%' }] },
  disc: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
  pin: {
    position: 'absolute',
    left: -11,
    top: -27,
    width: 22,
    height: 22,
    borderRadius: 11,
    borderBottomRightRadius: 0,
    transform: [{ rotate: '45deg' }],
    borderWidth: 6,
    borderColor: '#c8102e',
    backgroundColor: '#ffffff',
  },
});
