export { deviceStorage } from './deviceStorage';
export { protectedStorage } from './protectedStorage';
export { createQueue } from './queue';
export { type DeviceRecord, deviceRecord } from './records';
export { secretRecord } from './secretRecord';
export { tabStorage } from './tabStorage';
export type { TextStorage } from './types';
