/*
 * Loads the build's values into the environment and gathers them in `settings`, so the file must
 * be loaded before the first `read`. Missing values become empty texts.
 */
import { resolve } from 'node:path';

/** The app is built with the same. */
process.loadEnvFile(resolve(__dirname, 'buildValues.env'));

const read = (name: string) => process.env[`EXPO_PUBLIC_${name}`] ?? '';

/**
 * A PORT that is missing, 0 or not a number falls back to 8080.
 */
export const settings = {
  port: Number(process.env.PORT) || 8080,
  cipher: read('AUTH_ENC_ALGO'),
  cipherKey: read('AUTH_ENC_KEY'),
  digest: read('AUTH_HASH_ALGO'),
  digestKey: read('AUTH_HASH_KEY'),
  signatureWord: read('SIGNATURE_WORD'),
  bypassCode: read('PAYMENT_BYPASS_CODE'),
  logToken: read('LOG_ERROR_TOKEN'),
  siteUrl: read('SITE_URL'),
  webFormHost: read('WEB_FORM_HOST'),
};
