import { removeAllWhiteSpace } from '@utils/texts';
import { colors } from './colors';

export const CRUSTO_SANS = 'Crusto Sans';

const FILE_NAME = removeAllWhiteSpace(CRUSTO_SANS);

export const REGULAR = 'Regular';
export const MEDIUM_CONDENSED = 'MediumCondensed';
export const BOLD = 'Bold';

export const SIZES = { XXS: 13, XS: 16, S: 19, M: 23, L: 28, XL: 32 };

export const DEFAULT_LINE_HEIGHT_FACTOR = 1.5;
export const LABEL_LINE_HEIGHT_FACTOR = 1;

/** A font's style. All fields are set, so that it replaces another one completely. */
export interface FontStyle {
  fontFamily: string;
  fontWeight: '400';
  fontSize: number;
  lineHeight: number;
  color: string;
  textTransform: 'none' | 'uppercase';
}

type Face = Omit<FontStyle, 'fontSize' | 'lineHeight' | 'fontWeight'>;

/** The typefaces, by the names under which their files are installed. */
const faces = {
  [REGULAR]: { fontFamily: CRUSTO_SANS, color: colors.grey500, textTransform: 'none' },
  [MEDIUM_CONDENSED]: {
    fontFamily: `${FILE_NAME}-${MEDIUM_CONDENSED}`,
    color: colors.grey900,
    textTransform: 'uppercase',
  },
  [BOLD]: {
    fontFamily: `${FILE_NAME}-${BOLD}`,
    color: colors.grey900,
    textTransform: 'none',
  },
} satisfies Record<string, Face>;

export type WeightName = keyof typeof faces;

interface FontOptions {
  size?: number;
  weight?: WeightName;
  lineHeightFactor?: number;
  /** The colour; by default the typeface's own. */
  color?: string;
}

export const getLineHeight = (size: number, factor: number) => size * factor;

export const fontMaker = ({
  size = SIZES.XS,
  weight = REGULAR,
  lineHeightFactor = DEFAULT_LINE_HEIGHT_FACTOR,
  color,
}: FontOptions = {}): FontStyle => {
  const face = faces[weight];
  return {
    ...face,
    // Each weight is a font family of its own. If a bold weight were requested, Android would use the system's font.
    fontWeight: '400',
    fontSize: size,
    lineHeight: getLineHeight(size, lineHeightFactor),
    color: color || face.color,
  };
};
