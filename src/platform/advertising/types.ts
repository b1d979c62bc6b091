/** The data by which advertising services recognise the device. */
export interface AdvertisingDevice {
  /** The advertising id; empty if the customer refuses tracking. */
  advertisingId: string;
  deviceId: string;
  /** The customer's answer about tracking; "unavailable" if the system doesn't ask. */
  appTrackingTransparency: string;
}
