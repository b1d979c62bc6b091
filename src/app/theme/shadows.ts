import { Platform, type ViewStyle } from 'react-native';
import { changeColorOpacity, colors } from './colors';

interface Shadow {
  /** A hexadecimal colour; black by default. */
  color?: string;
  x?: number;
  y?: number;
  opacity?: number;
  radius?: number;
  /** The height from which Android calculates its shadow. */
  elevation?: number;
}

/** Returns a shadow's style for each platform. */
export const shadow = ({
  color = colors.black,
  x = 0,
  y = 0,
  opacity = 0,
  radius = 0,
  elevation,
}: Shadow): ViewStyle =>
  Platform.OS === 'web'
    ? { boxShadow: `${x}px ${y}px ${radius}px ${changeColorOpacity(color, opacity)}` }
    : {
        shadowColor: color,
        shadowOffset: { width: x, height: y },
        shadowOpacity: opacity,
        shadowRadius: radius,
        ...(elevation !== undefined && { elevation }),
      };

export const shadows = {
  shadowColor: shadow({ y: 1 }),
  crustoShadow: shadow({ y: 1, opacity: 0.6, radius: 3, elevation: 3 }),
  menuShadow: shadow({ y: 2, opacity: 0.3, radius: 2, elevation: 2 }),
  buttonShadow: shadow({ y: 1, opacity: 0.2, radius: 1, elevation: 1 }),
};
