import { fetch } from '@react-native-community/netinfo';

/** Whether the device has a network at all; unknown counts as yes. */
export const isOnline = async () => (await fetch()).isConnected !== false;
