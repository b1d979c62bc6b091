import { VectorAnimation } from '@components/VectorAnimation';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** The animated pizza box, which opens and closes. */
export const LoadingAnimation = ({ height, style }: Props) => (
  <VectorAnimation name="pizza_box" style={[{ height, aspectRatio: 1 }, style]} />
);
