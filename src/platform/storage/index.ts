export { deviceStorage } from './deviceStorage';
export { protectedStorage } from './protectedStorage';
export { type DeviceRecord, deviceRecord } from './records';
export type { TextStorage } from './types';
