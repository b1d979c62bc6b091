import { Camera, CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { permissionStatus } from '../permissionStatus';
import { prepareDecoder } from './decoder';
import type { CameraPermission, QrReaderProps } from './types';

export const camera: CameraPermission = {
  checkPermission: async () => permissionStatus(await Camera.getCameraPermissionsAsync()),
  requestPermission: async () => permissionStatus(await Camera.requestCameraPermissionsAsync()),
};

/** The camera's picture. It rests while the app is out of sight. */
export const QrReader = ({ onRead }: QrReaderProps) => {
  const [isActive, setIsActive] = useState(true);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    prepareDecoder().then(() => setIsReady(true));
  }, []);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => setIsActive(state === 'active'));
    return () => subscription.remove();
  }, []);
  if (!isReady) return null;
  return (
    <CameraView
      active={isActive}
      facing="back"
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isActive ? ({ data }) => onRead(data) : undefined}
      style={StyleSheet.absoluteFill}
    />
  );
};
