import { risingBy } from '@components/ModalWrapper/rising';
import type { StackCardInterpolationProps, StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@theme/colors';
import { movement } from './movement';

const DARKEST_OVERLAY = 0.5;

/** What lies behind darkens. The sheet itself rises by its own height. */
const darken = ({ current }: StackCardInterpolationProps) => ({
  overlayStyle: {
    opacity: current.progress.interpolate({
      inputRange: [0, 1],
      outputRange: [0, DARKEST_OVERLAY],
      extrapolate: 'clamp',
    }),
  },
});

/** The whole screen slides up from the bottom. */
const slideUp = (props: StackCardInterpolationProps) => ({
  ...darken(props),
  cardStyle: { transform: [{ translateY: risingBy(props.layouts.screen.height, props) }] },
});

/** A screen that lies over the one before it and leaves it to be seen. */
export const sheetCard: StackNavigationOptions = {
  ...movement,
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: colors.transparent },
  cardOverlayEnabled: true,
  cardStyleInterpolator: darken,
  gestureDirection: 'vertical',
  gestureEnabled: true,
};

/** Fills the screen. What it covers is drawn no more, and neither is it below the next screen. */
export const coveringSheet: StackNavigationOptions = {
  ...sheetCard,
  cardStyleInterpolator: slideUp,
  gestureEnabled: false,
  detachPreviousScreen: true,
};

/** A sheet whose content measures itself: a swipe closes it only when it starts above the content. */
export const swipedFromAbove = ({ params }: { params?: Readonly<Record<string, unknown>> }) => ({
  ...sheetCard,
  ...(typeof params?.gestureResponseDistance === 'number' && {
    gestureResponseDistance: params.gestureResponseDistance,
  }),
});
