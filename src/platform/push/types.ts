/** A push message or a local notification, with `userInteraction` once the customer has tapped it. */
export type PushRecord = Readonly<Record<string, unknown>>;

export interface PushListeners {
  /** This device's address for push messages; may be told more than once. */
  onToken: (token: string) => void;
  onNotification: (notification: PushRecord) => void;
}

export interface Reminder {
  /** Another one with the same id takes its place. */
  id: string;
  message: string;
  /** In milliseconds. */
  delay: number;
}

export interface Push {
  /** Asks for permission and starts to listen. Once for each run of the app. */
  configure: (listeners: PushListeners) => void;
  /** Shows a message that came while the app was in use. A tap tells of it once more. */
  present: (notification: PushRecord) => void;
  /** Shows a notification of the app's own after a while, unless it is cancelled before. */
  schedule: (reminder: Reminder) => void;
  /** Nothing happens where no such reminder waits. */
  cancel: (id: string) => void;
  cancelAll: () => void;
  /** The number on the app's icon; iOS only. */
  setBadge: (count: number) => void;
  /** Whether messages may open over the app's screens. */
  allowInAppMessages: (areAllowed: boolean) => void;
}
