export type EventValues = Record<string, unknown>;

/** The analytics service. Every call may fail. */
export type Analytics = {
  logEvent: (name: string, values?: EventValues) => Promise<void>;
  setUserId: (id: string | null) => Promise<void>;
  setUserProperties: (properties: Record<string, string | null>) => Promise<void>;
};

/** The agent that watches the app's performance. */
export type PerformanceAgent = {
  /** Null when nobody is signed in. */
  identify: (id: string | null) => Promise<void>;
  /** An action that is over at once. */
  reportAction: (name: string, values: Record<string, string | number>) => Promise<void>;
};
