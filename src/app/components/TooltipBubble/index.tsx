import { AppWindow } from '@components/AppWindow';
import { colors } from '@theme/colors';
import { withoutOutline } from '@theme/withoutOutline';
import { strings } from '@translations/accessibility';
import { type ReactNode, type RefObject, useLayoutEffect, useState } from 'react';
import { type LayoutRectangle, Pressable, StyleSheet, View } from 'react-native';

interface Props {
  /** What the bubble points at. */
  anchor: RefObject<View | null>;
  /** A press beside the bubble. */
  onClose: () => void;
  /** For white text. The screen stays as bright as it is. */
  dark?: boolean;
  children: ReactNode;
}

/** Below an anchor that is nearer to the top of the screen, the bubble finds no room above it. */
const ROOM_ABOVE = 140;
const ARROW = 9;

/** A bubble over the screen, above the view that it belongs to. */
export const TooltipBubble = ({ anchor, onClose, dark = false, children }: Props) => {
  const [place, setPlace] = useState<LayoutRectangle>();

  useLayoutEffect(() => {
    anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  }, [anchor]);

  const { x, y, width, height } = place ?? { x: 0, y: 0, width: 0, height: 0 };
  const isAbove = y > ROOM_ABOVE;
  const arrow = (
    <View
      style={[
        styles.arrow,
        isAbove ? styles.down : styles.up,
        dark && (isAbove ? styles.darkDown : styles.darkUp),
        { marginLeft: x + width / 2 - ARROW },
      ]}
    />
  );

  return (
    <AppWindow onRequestClose={onClose}>
      <Pressable
        role="button"
        aria-label={strings.CLOSE()}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, styles.ground, dark && styles.bright]}
      />
      <View
        style={[
          styles.place,
          isAbove ? { height: y, justifyContent: 'flex-end' } : { top: y + height },
          !place && styles.unplaced,
        ]}
      >
        {!isAbove && arrow}
        <View style={[styles.bubble, dark && styles.dark]}>{children}</View>
        {isAbove && arrow}
      </View>
    </AppWindow>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.moreTranslucentBlack, ...withoutOutline },
  bright: { backgroundColor: colors.transparent },
  place: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  unplaced: { opacity: 0 },
  bubble: {
    marginHorizontal: 10,
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.wildSand,
  },
  dark: { alignSelf: 'center', backgroundColor: colors.barelyTranslucentGray },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
  },
  down: { borderTopWidth: ARROW, borderTopColor: colors.wildSand },
  up: { borderBottomWidth: ARROW, borderBottomColor: colors.wildSand },
  darkDown: { borderTopColor: colors.barelyTranslucentGray },
  darkUp: { borderBottomColor: colors.barelyTranslucentGray },
});
