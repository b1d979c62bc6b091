export interface Device {
  os: 'android' | 'ios';
  /** Android's API level; 0 on other systems. */
  apiLevel: number;
  /** The model's name, such as "iPhone 13 mini". */
  name: string;
  brand: string;
  hasNotch: boolean;
  statusBarHeight: number;
  window: { width: number; height: number };
  appVersion: string;
  applicationId: string;
  /** The user agent of the device's web pages; null if it can't be read. */
  getUserAgent: () => Promise<string | null>;
}
