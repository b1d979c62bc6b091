import { palette } from '../palette';
import { lines } from './signs';

/**
 * An icon for a step of an order, on a grid of 24 × 24. It consists of lines at first, and is filled once the step is
 * reached.
 */
interface Step {
  /** The closed lines, which are filled once the step is reached. */
  body: string;
  /** The lines that are never filled. */
  open?: string;
  /** The lines on the body, which have the background's colour once the body is filled. */
  detail?: string;
  /** Shapes in the background's colour, which replace `detail` on the filled body. */
  windows?: string;
  /** The wheels, which are drawn last, with a gap around them on the filled body. */
  wheels?: string;
}

export const pathsOf = ({ body, open = '', detail = '', wheels = '' }: Step) => body + open + detail + wheels;

export const waiting = (step: Step) => lines(pathsOf(step));

export const reached = (
  { body, open = '', detail = '', windows = '', wheels = '' }: Step,
  color: string = palette.success500,
  ground: string = palette.white,
) =>
  lines(`<g fill="${color}">${body}</g>${open}`, color) +
  (windows ? `<g fill="${ground}">${windows}</g>` : detail && lines(detail, ground, 1.8)) +
  (wheels && lines(wheels, ground, 4.6) + lines(`<g fill="${color}">${wheels}</g>`, color));

export const scooter: Step = {
  body: '<rect x="2.5" y="3.5" width="8" height="6.5" rx="1.5"/><path d="M2.7 16.5c.2-2.3 1.7-3.5 4-3.5h4.8c.8 0 1.3.4 1.5 1.1l.9 3.4H15"/>',
  open: '<path d="M13.3 4.5h2.5l1 3.5M15 17.5c2 0 2.8-1.5 2.6-3.5l-.8-6h2"/>',
  wheels: '<circle cx="6.7" cy="18.3" r="2"/><circle cx="19" cy="18.3" r="2"/>',
};

export const car: Step = {
  body: '<path d="M5 17.5H4A1.5 1.5 0 0 1 2.5 16v-3a2.5 2.5 0 0 1 2.2-2.5l1.8-3.2a3 3 0 0 1 2.7-1.8h3.6a4 4 0 0 1 3 1.4l3 3.6a3 3 0 0 1 2.7 3V16a1.5 1.5 0 0 1-1.5 1.5h-1z"/>',
  detail: '<path d="M5 10.5h13.5M11.5 5.5v5"/>',
  windows: '<path d="M7.6 10.3l1.1-2.1a1 1 0 0 1 .9-.6h1v2.7zM12.6 7.6h.3a2 2 0 0 1 1.5.7l1.6 2h-3.4z"/>',
  wheels: '<circle cx="7.3" cy="17.7" r="1.8"/><circle cx="16.7" cy="17.7" r="1.8"/>',
};

export const stopwatch: Step = {
  body: '<circle cx="12" cy="13.5" r="7.5"/>',
  open: '<path d="M12 6V3M9.8 3h4.4"/>',
  detail: '<path d="M12 9.5v4l2.5 1.5"/>',
};

/** A rolling pin over dough. */
export const cooking: Step = {
  body: '<g transform="rotate(-24 12 8)"><rect x="6" y="5.5" width="12" height="5" rx="1.5"/></g><rect x="3" y="16.5" width="18" height="4" rx="2"/>',
  open: '<g transform="rotate(-24 12 8)"><path d="M2.3 8H6M18 8h3.7"/></g>',
};

/** Pizza behind the door of the oven. */
export const oven: Step = {
  body: '<rect x="3.5" y="3.5" width="17" height="17" rx="2"/>',
  detail: '<path d="M7 6.8h.1M10.5 6.8h.1M3.5 10h17M10.2 13.7h3.6L12 16.6z"/>',
};

export const paperBag: Step = {
  body: '<path d="M5.5 8.5h13l1 12h-15z"/>',
  open: '<path d="M8.5 8.5V7a3.5 3.5 0 0 1 7 0v1.5"/>',
  detail: '<path d="M9 12.5c.5 3.5 5.5 3.5 6 0"/>',
};
