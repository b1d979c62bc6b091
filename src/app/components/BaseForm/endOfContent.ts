import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface EndOfContentProps {
  /** Runs on each scroll that reaches the end of the content. */
  onBottomReached?: () => void;
  /** Whether the end has been handled, so that `onBottomReached` no longer runs. */
  bottomReached?: boolean;
  /** The distance that counts as the end. Without it the end is never reported. */
  paddingToBottom?: number;
}

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export const isAtEnd = ({ nativeEvent }: ScrollEvent, paddingToBottom: number) => {
  const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
  return layoutMeasurement.height + contentOffset.y >= contentSize.height - paddingToBottom;
};

export const reportEnd = (
  event: ScrollEvent,
  { onBottomReached, bottomReached, paddingToBottom }: EndOfContentProps,
) => {
  if (bottomReached || paddingToBottom === undefined) return;
  if (isAtEnd(event, paddingToBottom)) onBottomReached?.();
};
