export interface Device {
  os: 'android' | 'ios';
  /** Android's API level; 0 elsewhere. */
  apiLevel: number;
  /** The model's name, such as "iPhone 13 mini". */
  name: string;
  brand: string;
  hasNotch: boolean;
  statusBarHeight: number;
  window: { width: number; height: number };
  appVersion: string;
  applicationId: string;
  /** What web pages are told of it; null where that can't be found out. */
  getUserAgent: () => Promise<string | null>;
}
