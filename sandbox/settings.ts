import { existsSync } from 'node:fs';
import { resolve } from 'node:path';

/** The sandbox shares the build's values with the app: both read the `.env` of the repository root. */
const file = resolve(__dirname, '../.env');
if (existsSync(file)) process.loadEnvFile(file);

const read = (name: string) => process.env[`EXPO_PUBLIC_${name}`] ?? '';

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

if (!settings.cipher || !settings.digest)
  throw new Error('The build values are missing: "npm start" writes them to .env.');
