import { type KeyboardEvent, type PointerEvent, useEffect, useRef, useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { build } from '../build';
import type { Position } from '../location';
import { keyOf, useGliding } from './pins';
import type { MapPin, MapProps } from './types';
import { zoomFor } from './zoom';

export type { MapPin, MapProps } from './types';

/** In points, at a whole zoom. */
const SQUARE = 256;
/** A phone shows a few streets then. */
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

/** Where a position lies on the whole map, in points. */
const pointOf = ({ latitude, longitude }: Position, zoom: number): Point => {
  const size = SQUARE * 2 ** zoom;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  return {
    x: size * (radians(longitude) / (2 * Math.PI) + 0.5),
    y: size * (0.5 - Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI)),
  };
};

/** The squares, of a side, that a stretch of the map touches. */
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

/** A map made of the local backend's squares, which finger, mouse and arrow keys move. */
export const CustomMap = ({ label, center, pins, span, canMove = false, style }: MapProps) => {
  const zoom = zoomOf(span);
  // The squares come in whole steps, and are stretched from there.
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
  /** In its own size. */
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
