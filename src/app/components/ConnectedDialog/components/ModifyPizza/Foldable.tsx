/*
 * Draws a pressable header with an arrow above content that collapses. It keeps no state of its
 * own: a press calls `onToggle`, and nothing moves until the parent passes a new `isOpen`.
 */
import { pictures } from '@assets';
import { Collapsible } from '@components/Collapsible';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /**
   * Read out as the label of the pressable header; the text on screen comes from `header`, so the
   * two should agree.
   */
  title: string;
  /** The part that is always visible. */
  header: ReactNode;
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
}

/** A section that opens and closes when its header is pressed. */
export const Foldable = ({ title, header, isOpen, onToggle, children }: Props) => (
  <View>
    <Touchable aria-label={title} aria-expanded={isOpen} onPress={onToggle} style={styles.header}>
      <View style={styles.text}>{header}</View>
      <PictureView
        source={isOpen ? pictures.ic_angle_up_grey : pictures.ic_angle_down_grey}
        style={styles.arrow}
      />
    </Touchable>
    <Collapsible collapsed={!isOpen} shouldAnimate={false}>
      {children}
    </Collapsible>
  </View>
);

/**
 * The text takes the free width, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  text: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
