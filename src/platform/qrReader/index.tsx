import { Camera, CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';
import { PERMISSION_STATUS, permissionStatus } from '../permissionStatus';
import { prepareDecoder } from './decoder';
import type { CameraPermission, QrReaderProps } from './types';

/** Whether there is a camera. Every phone has one. In a browser without one, the reader would keep asking for it. */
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

/** Shows the camera's picture. The camera is off while the app is in the background. */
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
