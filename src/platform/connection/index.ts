import { fetch } from '@react-native-community/netinfo';

/** Whether the device is connected to a network. If that is unknown, it counts as connected. */
export const isOnline = async () => (await fetch()).isConnected !== false;
