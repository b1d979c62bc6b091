import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../location';

export interface MapPin extends Position {
  /** One of the app's pictures; the plain pin when left out. */
  image?: number;
}

export interface MapProps {
  /** What a screen reader says. */
  label: string;
  center: Position;
  pins: readonly MapPin[];
  /** How much of the world it shows at first, in degrees; some streets when left out. */
  span?: number;
  /** Whether the customer may look around. */
  canMove?: boolean;
  style?: StyleProp<ViewStyle>;
}
