import { AppWindow } from '@components/AppWindow';
import { CloseIconButton } from '@components/CloseIconButton';
import { MODAL_HEIGHT } from '@components/ModalWrapper/modalSizes';
import { WINDOW_HEIGHT } from '@constants/device';
import { colors } from '@theme/colors';
import { type ReactNode, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';

/** The distance by which the sheet must be pulled down to close it, in points. */
const PULL = 60;

interface Props {
  visible: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A dialog that slides in from the bottom. Its cross, a pull at the top, and the system's back button close it. */
export const DialogSheet = ({ visible, title, onClose, children }: Props) => {
  const [pull] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > Math.abs(dx),
      onPanResponderRelease: (_, { dy }) => dy > PULL && onClose(),
    }),
  );
  return (
    <AppWindow visible={visible} animationType="slide" aria-label={title} onRequestClose={onClose}>
      <View style={styles.place}>
        <View style={styles.sheet}>
          <View {...pull.panHandlers} style={styles.top}>
            <View style={styles.grabBar} />
            <CloseIconButton labelVisible={false} onClose={onClose} />
          </View>
          {children}
        </View>
      </View>
    </AppWindow>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    height: Math.min(WINDOW_HEIGHT * 0.95, MODAL_HEIGHT),
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  top: { alignItems: 'flex-end', paddingBottom: 4, touchAction: 'none' } as object,
  grabBar: {
    alignSelf: 'center',
    width: '30%',
    height: 5,
    marginVertical: 8,
    borderRadius: 5,
    backgroundColor: colors.boulder,
  },
});
