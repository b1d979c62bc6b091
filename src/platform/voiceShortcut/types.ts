/** An action of the app that Siri can suggest. */
export interface VoiceShortcut {
  /** The action's id. It must be one of those that app.config.js lists. */
  activityType: string;
  title: string;
  keywords: readonly string[];
  /** The phrase that the customer can say. */
  suggestedInvocationPhrase: string;
}
