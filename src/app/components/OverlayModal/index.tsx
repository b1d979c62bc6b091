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
  /** Whether a press outside the content and the system's back button close the window. */
  closeOnOverlayPress?: boolean;
  /** Runs when the window should close. The argument is absent if the system's back button was pressed. */
  onRequestClose?: (press?: GestureResponderEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A window with a dark background. */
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
