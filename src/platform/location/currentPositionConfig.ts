import { Platform } from 'react-native';

/** Only iPhones find out soon enough where exactly they are. */
export const currentPositionConfig = { enableHighAccuracy: Platform.OS === 'ios', timeout: 20_000 };
