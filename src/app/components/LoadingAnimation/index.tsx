import { VectorAnimation } from '@components/VectorAnimation';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** The pizza box that opens and closes while the app is busy. */
export const LoadingAnimation = ({ height, style }: Props) => (
  <VectorAnimation name="pizza_box" style={[{ height, aspectRatio: 1 }, style]} />
);
