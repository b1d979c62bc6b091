import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../location';

export interface MapPin extends Position {
  /** One of the app's pictures; the plain pin when left out. */
  image?: number;
}

/** What a map shows, whoever draws it. */
export interface MapContent {
  center: Position;
  pins: readonly MapPin[];
  /** How much of the world it shows at first, in degrees; some streets when left out. */
  span?: number;
  /** Whether the customer may look around. */
  canMove?: boolean;
}

export interface MapProps extends MapContent {
  /** What a screen reader says. */
  label: string;
  style?: StyleProp<ViewStyle>;
}
