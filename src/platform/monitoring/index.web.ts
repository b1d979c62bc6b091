import { reportLocally } from '../outsideServices';

export const startMonitoring = (version: string) => reportLocally('monitoring', 'start', { version });
