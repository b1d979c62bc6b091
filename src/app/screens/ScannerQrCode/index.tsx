import { QrReader } from '@platform/qrReader';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

/** Scans one code, and returns to the screen before with it. */
export const ScannerQrCode = ({ navigation }: ScreenProps<'ScannerQrCode'>) => {
  const hasRead = useRef(false);
  const read = (code: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    navigation.getParam('onRead')?.(code);
    navigation.goBack();
  };
  return (
    <View style={styles.ground}>
      <QrReader onRead={read} />
    </View>
  );
};

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: colors.black } });
