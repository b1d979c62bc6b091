import { colors } from '@theme/colors';
import { withoutOutline } from '@theme/withoutOutline';
import { useRest } from '@utils/useRest';
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Modal,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface Props extends Omit<ModalProps, 'onRequestClose' | 'visible'> {
  visible: boolean;
  /** Lets a press beside the content's controls, and the system's back, ask for closing. */
  closeOnOverlayPress?: boolean;
  /** Gets the press, or nothing when it was the system's back. */
  onRequestClose?: (press?: GestureResponderEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lies over a new window. */
const PressShield = () => !useRest() && <View style={StyleSheet.absoluteFill} />;

/** A window over the whole screen that fades in and holds its content on a dark ground. */
export const OverlayModal = ({
  closeOnOverlayPress = false,
  onRequestClose,
  containerStyle,
  children,
  ...modalProps
}: Props) => {
  const overlay = <View style={[styles.overlay, containerStyle]}>{children}</View>;
  return (
    <Modal
      transparent
      animationType="fade"
      {...modalProps}
      onRequestClose={closeOnOverlayPress ? () => onRequestClose?.() : undefined}
    >
      {closeOnOverlayPress ? (
        <Pressable accessible={false} tabIndex={-1} onPress={onRequestClose} style={styles.touchArea}>
          {overlay}
        </Pressable>
      ) : (
        overlay
      )}
      <PressShield />
    </Modal>
  );
};

const styles = StyleSheet.create({
  touchArea: { flex: 1, ...withoutOutline },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.translucentBlack,
  },
});
