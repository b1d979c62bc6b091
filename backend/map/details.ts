import { chances } from './chance';
import type { Ground } from './city';
import { colours } from './colours';
import { divide, inset, middleOf, type Quad } from './geometry';
import type { Pen } from './pen';
import type { Block } from './streets';

/** Lists the houses of a block. They are set back from the streets, and some plots remain empty. */
export function housesOn({ land, seed }: Block): Quad[] {
  const next = chances(seed, 6);
  return divide(inset(land, 9), 32, next, 0.3)
    .parts.filter(() => next() > 0.14)
    .map(plot => inset(plot, 1.2 + next() * 2.5));
}

/** Draws trees in loose rows. */
export function drawTrees({ land, seed }: { land: Quad; seed: number }, pen: Pen) {
  const next = chances(seed, 7);
  return divide(inset(land, 9), 30, next, 0.5)
    .parts.map(plot => ({ plot, luck: next() }))
    .filter(({ plot, luck }) => luck > 0.35 && pen.spots([plot]).length > 0)
    .map(({ plot, luck }) => {
      const { x, y } = pen.place(middleOf(plot));
      return `<circle cx="${x}" cy="${y}" r="${pen.points(2 + luck * 5)}" fill="${colours.tree}"/>`;
    });
}

export const pathsIn = ({ land, seed }: Ground) => divide(land, 260, chances(seed, 8), 0.6).cuts;
