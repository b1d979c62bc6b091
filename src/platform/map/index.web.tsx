import { type KeyboardEvent, type PointerEvent, useEffect, useRef, useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { build } from '../build';
import type { Position } from '../location';
import type { MapProps } from './types';
import { zoomFor } from './zoom';

export type { MapPin, MapProps } from './types';

/** In points. */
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

/** The squares come in whole steps. */
const zoomOfSquares = (span: number | undefined) =>
  span === undefined ? NEAREST : Math.max(FARTHEST, Math.min(NEAREST, Math.floor(zoomFor(span))));

/** Where a position lies on the whole map, in points. */
const pointOf = ({ latitude, longitude }: Position, zoom: number): Point => {
  const size = SQUARE * 2 ** zoom;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  return {
    x: size * (radians(longitude) / (2 * Math.PI) + 0.5),
    y: size * (0.5 - Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI)),
  };
};

const from = (start: number, length: number) => {
  const first = Math.floor(start / SQUARE);
  const count = Math.floor((start + length) / SQUARE) - first + 1;
  return Array.from({ length: count }, (_, index) => first + index);
};

const steps: Partial<Record<string, Point>> = {
  ArrowLeft: { x: -STEP, y: 0 },
  ArrowRight: { x: STEP, y: 0 },
  ArrowUp: { x: 0, y: -STEP },
  ArrowDown: { x: 0, y: STEP },
};

/** A map made of the local backend's squares, which finger, mouse and arrow keys move. */
export const CustomMap = ({ label, center, pins, span, canMove = false, style }: MapProps) => {
  const zoom = zoomOfSquares(span);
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
          from(corner.y, size.height).flatMap(row =>
            from(corner.x, size.width).map(column => (
              <img
                key={`${column}/${row}`}
                alt=""
                draggable={false}
                src={`${squares}/${zoom}/${column}/${row}.svg`}
                style={{
                  position: 'absolute',
                  left: column * SQUARE - corner.x,
                  top: row * SQUARE - corner.y,
                  width: SQUARE,
                  height: SQUARE,
                }}
              />
            )),
          )}
        {pins.map(pin => {
          const { x, y } = pointOf(pin, zoom);
          return (
            <View
              key={`${pin.latitude},${pin.longitude},${pin.image}`}
              style={[styles.place, { left: x - corner.x, top: y - corner.y }]}
            >
              {pin.image === undefined ? (
                <View style={styles.pin} />
              ) : (
                <Image source={pin.image} style={styles.picture} />
              )}
            </View>
          );
        })}
      </div>
    </View>
  );
};

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#e6ebe1' },
  place: { position: 'absolute', width: 0, height: 0 },
  /** In its own size. */
  picture: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-100%' }] },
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
