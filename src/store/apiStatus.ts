/** A feature as the server offers it: hidden, explained by a message, or open. */
export type FeatureFlagNode = {
  active?: unknown;
  /** Whether a member who tries the closed feature sees the message. */
  isPrompt?: unknown;
  msg?: string;
  msgZH?: string;
  [feature: string]: unknown;
};

type ByLanguage = { en: string; mandarin: string };

/** The flags of the init call, kept as the server sends them. */
export type ApiStatus = {
  init: {
    active?: unknown;
    isPrompt?: unknown;
    version: string[];
    cmsUrl?: string;
    aemUrl?: string;
    aemHomePath?: ByLanguage;
    aemHomePathV2?: ByLanguage;
    msg?: string;
  };
  [feature: string]: FeatureFlagNode | undefined;
};
