import { risingBy } from '@components/ModalWrapper/rising';
import type { StackCardInterpolationProps, StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@theme/colors';
import { movement } from './movement';

const DARKEST_OVERLAY = 0.5;

/** Darkens the screen below. The sheet slides in by its own height. */
const darken = ({ current }: StackCardInterpolationProps) => ({
  overlayStyle: {
    opacity: current.progress.interpolate({
      inputRange: [0, 1],
      outputRange: [0, DARKEST_OVERLAY],
      extrapolate: 'clamp',
    }),
  },
});

/** Slides the whole screen in from the bottom. */
const slideUp = (props: StackCardInterpolationProps) => ({
  ...darken(props),
  cardStyle: { transform: [{ translateY: risingBy(props.layouts.screen.height, props) }] },
});

/** The options for a screen that leaves the one below it visible. */
export const sheetCard: StackNavigationOptions = {
  ...movement,
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: colors.transparent },
  cardOverlayEnabled: true,
  cardStyleInterpolator: darken,
  gestureDirection: 'vertical',
  gestureEnabled: true,
};

/** The options for a sheet that fills the screen, so that the one below it isn't rendered. */
export const coveringSheet: StackNavigationOptions = {
  ...sheetCard,
  cardStyleInterpolator: slideUp,
  gestureEnabled: false,
  detachPreviousScreen: true,
};

/** The options for a sheet that measures its content. A swipe only closes it if it starts above the content. */
export const swipedFromAbove = ({ params }: { params?: Readonly<Record<string, unknown>> }) => ({
  ...sheetCard,
  ...(typeof params?.gestureResponseDistance === 'number' && {
    gestureResponseDistance: params.gestureResponseDistance,
  }),
});
