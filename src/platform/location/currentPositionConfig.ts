import { Platform } from 'react-native';

/** High accuracy is only used on iPhones, because other phones take too long for it. */
export const currentPositionConfig = { enableHighAccuracy: Platform.OS === 'ios', timeout: 20_000 };
