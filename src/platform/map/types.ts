import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../location';

export interface MapPin extends Position {
  /** One of the app's pictures; if absent, the plain pin. */
  image?: number;
  /** Whether the picture's centre marks the place, as with a disc. A pin's tip does. */
  isDisc?: boolean;
  /** The name of a pin that moves. It glides to each new position, while pins without a name are redrawn there. */
  name?: string;
}

/** The contents of a map, which are the same for all map services. */
export interface MapContent {
  center: Position;
  pins: readonly MapPin[];
  /** The visible part of the world in degrees; if absent, a few streets. */
  span?: number;
  /** Whether the customer can move the map. */
  canMove?: boolean;
}

export interface MapProps extends MapContent {
  /** The map's description for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
}
