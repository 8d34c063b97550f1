export type MobileFirstAnswer = { status: number; responseText?: string; responseJSON?: unknown };

/** The server's answer, if there was any, and what the client makes of it. */
export type MobileFirstFailure = Partial<MobileFirstAnswer> & { errorCode?: string; errorMsg?: string };

type ResourceRequest = {
  setHeader: (name: string, value: string) => void;
  sendFormParameters: (fields: Record<string, string>) => Promise<MobileFirstAnswer>;
};

/** What the app uses of `react-native-ibm-mobilefirst`, the client that the back-end platform's makers offer. */
export type MobileFirst = {
  WLAuthorizationManager: { obtainAccessToken: (scope: string) => Promise<string> };
  WLResourceRequest: {
    POST: string;
    /** The address is taken relative to the server's. */
    new (address: string, method: string, timeout: number): ResourceRequest;
  };
  WLClient?: { setServerUrl?: (address: string) => unknown };
};
