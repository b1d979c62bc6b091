export interface RemoteConfig {
  /** All active values by name, each as its text: what the server says, else the default. */
  fetchValues: (defaults: Readonly<Record<string, number | boolean>>) => Promise<Record<string, string>>;
}
