import { AppWindow } from '@components/AppWindow';
import { colors } from '@theme/colors';
import { withoutOutline } from '@theme/withoutOutline';
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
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

/** A window that holds its content on a dark ground. */
export const OverlayModal = ({
  closeOnOverlayPress = false,
  onRequestClose,
  containerStyle,
  children,
  ...modalProps
}: Props) => {
  const overlay = <View style={[styles.overlay, containerStyle]}>{children}</View>;
  return (
    <AppWindow {...modalProps} onRequestClose={closeOnOverlayPress ? () => onRequestClose?.() : undefined}>
      {closeOnOverlayPress ? (
        <Pressable accessible={false} tabIndex={-1} onPress={onRequestClose} style={styles.touchArea}>
          {overlay}
        </Pressable>
      ) : (
        overlay
      )}
    </AppWindow>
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
