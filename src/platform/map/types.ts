import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../location';

export interface MapPin extends Position {
  /** One of the app's pictures; the plain pin when left out. */
  image?: number;
  /** Its middle lies on the place; a pin stands above it. */
  isDisc?: boolean;
  /** Of one that moves. It glides on to each new place; any other comes anew there. */
  name?: string;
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
