import { palette } from '../palette';

/** The three colours of a food icon. These icons have filled shapes on a grid of 24, and are shown at 24 points. */
export interface Tones {
  /** The colour of the main part: a crust, a basket, a cup or a cake. */
  main: string;
  /** The colour of what is in it or on it. */
  second: string;
  accent: string;
}

export const smallPizza = ({ main, second, accent }: Tones) =>
  `<circle cx="12" cy="12" r="10" fill="${main}"/><circle cx="12" cy="12" r="7.5" fill="${second}"/>` +
  `<g fill="${accent}"><circle cx="8.6" cy="9" r="1.8"/><circle cx="14" cy="7.6" r="1.8"/><circle cx="16.3" cy="13" r="1.8"/><circle cx="11.4" cy="12.9" r="1.7"/><circle cx="9.4" cy="16.9" r="1.6"/></g>`;

/** The left half of a pizza, a little to the left of the middle. */
export const smallHalf = ({ main, second, accent }: Tones) =>
  `<path d="M13.5 2.5a9.5 9.5 0 0 1 0 19z" fill="${palette.separator}"/>` +
  `<path d="M11 2a10 10 0 0 0 0 20z" fill="${main}"/><path d="M11 4.5a7.5 7.5 0 0 0 0 15z" fill="${second}"/>` +
  `<g fill="${accent}"><circle cx="8.4" cy="8" r="1.8"/><circle cx="6.3" cy="12.7" r="1.7"/><circle cx="9" cy="16" r="1.7"/></g>`;

export const smallDessert = ({ main, second, accent }: Tones) =>
  `<path d="M2 11 18.5 5.5A3 3 0 0 1 22 8.5V11z" fill="${second}"/><path d="M2 11h20v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z" fill="${main}"/><path d="M2 14.5h20v2.5H2z" fill="${second}"/><circle cx="15.5" cy="4.8" r="2.8" fill="${accent}"/>`;

export const smallDrink = ({ main, second, accent }: Tones) =>
  `<path d="M12.5 7 14 2.5h3.5" stroke="${accent}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" fill="none"/><path d="M5.5 8h13L17 20.3A2 2 0 0 1 15 22H9a2 2 0 0 1-2-1.7z" fill="${main}"/><path d="M6.3 13h11.4l-.6 5H6.9z" fill="${second}"/><rect x="4" y="6" width="16" height="3.5" rx="1.5" fill="${second}"/>`;

export const smallSide = ({ main, second, accent }: Tones) =>
  `<path d="M12 14V4M7.6 14 5.3 5.8M16.4 14l2.3-8.2" stroke="${second}" stroke-width="3.6" stroke-linecap="round"/><path d="M11.3 5.5l1.4-.8M11.3 8.5l1.4-.8M5.4 7.3l1.4-.9M17.3 7.6l1.4-.6" stroke="${palette.white}" stroke-width="1.1" stroke-linecap="round"/>` +
  `<path d="M3.5 13h17l-1.6 7.2a2 2 0 0 1-2 1.6H7.1a2 2 0 0 1-2-1.6z" fill="${main}"/><rect x="2" y="11.5" width="20" height="3.6" rx="1.8" fill="${accent}"/>`;

export const smallDip = ({ main, second, accent }: Tones) =>
  `<path d="M3 11h18l-2.1 8.4A2 2 0 0 1 17 21H7a2 2 0 0 1-1.9-1.6z" fill="${main}"/><ellipse cx="12" cy="10" rx="10" ry="4.5" fill="${accent}"/><ellipse cx="12" cy="10" rx="7.5" ry="2.6" fill="${second}"/>`;

export const smallExtra = ({ main, second, accent }: Tones) =>
  `<circle cx="12" cy="12" r="10" fill="${second}"/><circle cx="12" cy="12" r="7" fill="${accent}"/><path d="M12 8.5v7M8.5 12h7" stroke="${main}" stroke-width="2.2" stroke-linecap="round"/>`;
