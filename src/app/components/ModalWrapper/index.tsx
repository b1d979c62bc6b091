/*
 * Places a sheet at the bottom of the screen and slides it in by its own height. The content's
 * layout event gives useModalWrapper the size, from which it computes the animated transform and
 * later the distance for the closing swipe. The sheet has either a header with title and buttons
 * or, without one, a close button that floats over the content.
 */
import { ModalCloseButton } from '@components/ModalCloseButton';
import type { SheetOptions } from '@state/nav/params';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { Header } from './Header';
import { MODAL_CONTENT_HEIGHT, MODAL_HEIGHT, MODAL_OFFSET } from './modalSizes';
import { useModalWrapper } from './useModalWrapper';

/** Use this as `styleContainer` and `styleContent` for a sheet that is only as high as its content. */
export const asHighAsContent: ViewStyle = { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' };

interface Props extends SheetOptions {
  /** Receives the distance from the top of the screen within which a swipe closes the sheet. */
  updateGestureResponseDistance?: (distance: number) => void;
  children?: ReactNode;
}

/** A sheet at the bottom of the screen. */
export const ModalWrapper = (props: Props) => {
  // The header is there unless it is switched off. The caller's two styles come after the defaults
  // in their arrays, so they can override the flex values and the maximum heights.
  const { shouldShowHeader = true, updateGestureResponseDistance, styleContainer, styleContent } = props;
  // onLayout must stay on the content's view: its y includes the header above it, so y plus height
  // is the distance that the whole sheet has to rise. The transform comes last in the sheet's
  // styles so that styleContainer can't replace it.
  const { onLayout, rising } = useModalWrapper(updateGestureResponseDistance);
  return (
    <View style={styles.area}>
      <Animated.View
        style={[styles.sheet, shouldShowHeader && styles.sheetWithHeader, styleContainer, rising]}
      >
        {shouldShowHeader && <Header {...props} />}
        <View
          onLayout={onLayout}
          style={[styles.content, shouldShowHeader && styles.contentUnderHeader, styleContent]}
        >
          {props.children}
        </View>
        {!shouldShowHeader && props.shouldShowClose && (
          <View style={styles.close}>
            <ModalCloseButton />
          </View>
        )}
      </Animated.View>
    </View>
  );
};

/**
 * The limits follow from modalSizes. On Android with a window of 800 and a status bar of 24, the
 * offset is 39, the sheet is at most 761 high and the content under a header at most 691.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', paddingTop: MODAL_OFFSET },
  sheet: {
    flex: 1,
    maxHeight: MODAL_HEIGHT,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.white,
    ...shadow({ y: -2, opacity: 0.3, radius: 3, elevation: 4 }),
  },
  sheetWithHeader: { borderWidth: 1, borderBottomWidth: 0, borderColor: colors.alto },
  content: { flex: 1, maxHeight: MODAL_HEIGHT },
  contentUnderHeader: { maxHeight: MODAL_CONTENT_HEIGHT },
  close: { position: 'absolute', top: 12, right: 0 },
});
