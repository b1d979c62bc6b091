/** Something that the app does, by which the voice assistant may offer it. */
export interface VoiceShortcut {
  /** One of those that the app's build names. */
  activityType: string;
  title: string;
  keywords: readonly string[];
  /** What the customer is proposed to say. */
  suggestedInvocationPhrase: string;
}
