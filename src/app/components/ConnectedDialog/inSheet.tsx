import type { DialogType } from '@state/dialog/types';
import { type ComponentType, type RefObject, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ScrollView } from 'react-native-gesture-handler';
import { SLIDING_TIME, SlidingSheet } from './components/SlidingSheet';
import type { DialogProps } from './types';

/** What a dialog in a sheet gives to its scroll view, one of the gesture handler's. */
export interface SheetScrolling {
  scrollRef: RefObject<ScrollView | null>;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/**
 * Puts a dialog's component into a sheet at the bottom of the screen, which a swipe down closes. Screen readers
 * call it by the name.
 */
export const inSheet = <Type extends DialogType>(
  name: string,
  Component: ComponentType<DialogProps<Type> & SheetScrolling>,
) => {
  const InSheet = (props: DialogProps<Type>) => {
    const scrollRef = useRef<ScrollView>(null);
    const [isAtTop, setIsAtTop] = useState(true);
    return (
      <SlidingSheet
        name={name}
        visible={props.visible}
        onClose={props.onCloseDialog}
        canSwipe={isAtTop}
        scrollRef={scrollRef}
      >
        <Component
          {...props}
          scrollRef={scrollRef}
          onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
        />
      </SlidingSheet>
    );
  };
  return Object.assign(InSheet, { closeDelay: SLIDING_TIME });
};
