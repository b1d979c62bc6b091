import type { ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  /** The colours from top to bottom. */
  colors: readonly string[];
  /** The position of each colour from 0 to 1; by default they are evenly spaced. */
  locations?: readonly number[];
  horizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const STYLE_NAME = Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage';

export const LinearGradient = ({ colors, locations, horizontal = false, style, children }: Props) => {
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  const gradient = `linear-gradient(${[horizontal ? 'to right' : 'to bottom', ...stops].join(', ')})`;
  return (
    <View pointerEvents="none" style={[{ [STYLE_NAME]: gradient }, style]}>
      {children}
    </View>
  );
};
