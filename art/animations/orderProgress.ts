import { food } from '../motifs/food';
import { palette } from '../palette';
import { animation, circle, drawnTo, fill, group, layer, path, stroke } from './lottie';

/**
 * The number of frames. At 60 frames a second and a speed of 0.7, they last nine seconds. After that, the order is
 * sent.
 */
const FRAMES = 378;

const slice = layer([
  group(circle([17, 16], 1.7), circle([23.5, 17.5], 1.7), circle([19.8, 22], 1.6), fill(food.tomato)),
  group(path([{ at: [12, 14] }, { at: [28, 14] }, { at: [20, 29.5] }], true), fill(food.cheese)),
  group(
    path([
      { at: [12, 13], after: [5, -3] },
      { at: [28, 13], before: [-5, -3] },
    ]),
    stroke(food.crust, 3.6),
  ),
]);

const ring = (color: string, ...drawn: object[]) =>
  layer([group(circle([0, 0], 17.5), ...drawn, stroke(color, 3))], { position: [20, 20] });

/** A ring that closes around a slice of pizza. */
export const orderProgress = animation({
  size: [40, 40],
  frames: FRAMES,
  frameRate: 60,
  layers: [
    slice,
    ring(palette.oceanGreen, drawnTo({ frames: { 0: 0, [FRAMES]: 100 }, linear: true })),
    ring(palette.oceanGreenSoft),
  ],
});
