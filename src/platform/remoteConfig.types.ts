/** Settings that the operator changes without a new version of the app. */
export type RemoteConfig = {
  setDefaults: (defaults: Record<string, string>) => Promise<void>;
  /** Fetches the present values and puts them into effect. */
  refresh: () => Promise<void>;
  /** The value in effect: fetched, else the default, else empty. */
  getText: (key: string) => string;
};
