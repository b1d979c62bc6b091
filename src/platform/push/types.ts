/** A push message or a local notification, with `userInteraction` once the customer has tapped it. */
export type PushRecord = Readonly<Record<string, unknown>>;

export interface PushListeners {
  /** Receives this device's push token, possibly several times. */
  onToken: (token: string) => void;
  onNotification: (notification: PushRecord) => void;
}

export interface Reminder {
  /** A new reminder replaces the one with the same id. */
  id: string;
  message: string;
  /** The delay in milliseconds. */
  delay: number;
}

export interface Push {
  /** Asks for permission, and starts to listen. Must be called once per start of the app. */
  configure: (listeners: PushListeners) => void;
  /** Shows a message that arrived while the app was in use. When the customer taps it, it is reported again. */
  present: (notification: PushRecord) => void;
  /** Shows one of the app's own notifications after a delay, unless it is cancelled before. */
  schedule: (reminder: Reminder) => void;
  /** Cancels a reminder, if there is one with this id. */
  cancel: (id: string) => void;
  cancelAll: () => void;
  /** Sets the number on the app's icon, on iPhones only. */
  setBadge: (count: number) => void;
  /** Whether messages may open over the app's screens. */
  allowInAppMessages: (areAllowed: boolean) => void;
}
