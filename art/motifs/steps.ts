import { palette } from '../palette';
import { lines } from './signs';

/** An icon with two looks: in lines while it waits, filled once it is reached. On a grid of 24 × 24. */
interface Step {
  /** Closed lines, which get filled. */
  body: string;
  /** Lines that stay lines. */
  open?: string;
  /** Lines on the body, cut out of it when it is filled. */
  detail?: string;
  /** On top of all, set off from the body. */
  wheels?: string;
}

export const pathsOf = ({ body, open = '', detail = '', wheels = '' }: Step) => body + open + detail + wheels;

export const waiting = (step: Step) => lines(pathsOf(step));

export const reached = (
  { body, open = '', detail = '', wheels = '' }: Step,
  color: string = palette.success500,
  ground: string = palette.white,
) =>
  lines(`<g fill="${color}">${body}</g>${open}`, color) +
  (detail && lines(detail, ground, 1.7)) +
  (wheels && lines(wheels, ground, 4.6) + lines(`<g fill="${ground}">${wheels}</g>`, color));

export const scooter: Step = {
  body: '<rect x="2.5" y="3.5" width="7.5" height="6" rx="1.5"/><path d="M2.5 17c0-3 1.8-4.5 4.5-4.5h4.5l1.3 3.5c.3 1 1 1.5 2 1.5h1"/>',
  open: '<path d="M9 17.5h5M13.5 5h2.7l2.6 10"/>',
  wheels: '<circle cx="6.5" cy="18" r="2.5"/><circle cx="18.5" cy="18" r="2.5"/>',
};

export const car: Step = {
  body: '<path d="M5 17H4a1.5 1.5 0 0 1-1.5-1.5V13a2.5 2.5 0 0 1 2.2-2.5L6.5 7.3A3 3 0 0 1 9.2 5.5h3.6a4 4 0 0 1 3 1.4l3 3.6a3 3 0 0 1 2.7 3v2A1.5 1.5 0 0 1 20 17h-1"/>',
  open: '<path d="M9.8 17h4.4"/>',
  detail: '<path d="M5 10.5h13.5M11.5 5.5v5"/>',
  wheels: '<circle cx="7.4" cy="17" r="2.4"/><circle cx="16.6" cy="17" r="2.4"/>',
};

export const stopwatch: Step = {
  body: '<circle cx="12" cy="13.5" r="7.5"/>',
  open: '<path d="M12 6V3M9.8 3h4.4"/>',
  detail: '<path d="M12 9.5v4l2.5 1.5"/>',
};

/** A rolling pin over dough. */
export const cooking: Step = {
  body: '<g transform="rotate(-45 12 12)"><rect x="4" y="6.5" width="16" height="5" rx="1.5"/><path d="M5.5 14.5a7 7 0 0 0 13 0"/></g>',
  open: '<path d="M2.1 17.7l2.1-2.1M15.6 4.2l2.1-2.1"/>',
};

/** A pizza behind the door of the oven. */
export const oven: Step = {
  body: '<rect x="3.5" y="3.5" width="17" height="17" rx="2"/>',
  detail: '<path d="M7.5 7h9"/><circle cx="12" cy="14" r="3.8"/><path d="M11 13.3h.1M13.2 14.8h.1"/>',
};

export const paperBag: Step = {
  body: '<path d="M5.5 8.5h13l1 12h-15z"/>',
  open: '<path d="M8.5 8.5V7a3.5 3.5 0 0 1 7 0v1.5"/>',
  detail: '<path d="M9 12.5c.5 3.5 5.5 3.5 6 0"/>',
};
