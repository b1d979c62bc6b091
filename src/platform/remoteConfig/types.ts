export interface RemoteConfig {
  /** Returns all values by name, as texts. Values that the server lacks are the defaults. */
  fetchValues: (defaults: Readonly<Record<string, number | boolean>>) => Promise<Record<string, string>>;
}
