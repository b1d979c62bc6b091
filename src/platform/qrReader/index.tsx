import { Camera, CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';
import { PERMISSION_STATUS, permissionStatus } from '../permissionStatus';
import { prepareDecoder } from './decoder';
import type { CameraPermission, QrReaderProps } from './types';

/** Every phone has a camera. A browser without one would ask for it again and again, unseen. */
const hasCamera = async () => {
  if (Platform.OS !== 'web') return true;
  const devices = await navigator.mediaDevices?.enumerateDevices();
  return devices?.some(({ kind }) => kind === 'videoinput') ?? false;
};

export const camera: CameraPermission = {
  checkPermission: async () =>
    (await hasCamera())
      ? permissionStatus(await Camera.getCameraPermissionsAsync())
      : PERMISSION_STATUS.RESTRICTED,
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
