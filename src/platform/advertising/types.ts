/** How advertisers know the device. */
export interface AdvertisingDevice {
  /** Empty where the customer wants none. */
  advertisingId: string;
  deviceId: string;
  /** What the customer has said to being followed; "unavailable" where that isn't asked. */
  appTrackingTransparency: string;
}
