import type { StackCardInterpolationProps, StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@theme/colors';
import { movement } from './movement';

const DARKEST_OVERLAY = 0.5;

/** Slides up from the bottom while what lies behind darkens. */
const slideUp = ({ current, layouts: { screen } }: StackCardInterpolationProps) => {
  const translateY = current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [screen.height, 0],
    extrapolate: 'clamp',
  });
  return {
    cardStyle: { transform: [{ translateY }] },
    overlayStyle: {
      opacity: current.progress.interpolate({
        inputRange: [0, 1],
        outputRange: [0, DARKEST_OVERLAY],
        extrapolate: 'clamp',
      }),
    },
  };
};

/** A screen that lies over the one before it and leaves it to be seen. */
export const sheetCard: StackNavigationOptions = {
  ...movement,
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: colors.transparent },
  cardOverlayEnabled: true,
  cardStyleInterpolator: slideUp,
  gestureDirection: 'vertical',
  gestureEnabled: true,
};

/** A sheet whose content measures itself: a swipe closes it only when it starts above the content. */
export const swipedFromAbove = ({ params }: { params?: Readonly<Record<string, unknown>> }) => ({
  ...sheetCard,
  ...(typeof params?.gestureResponseDistance === 'number' && {
    gestureResponseDistance: params.gestureResponseDistance,
  }),
});
