// Runs the app on a phone or an emulator, together with a sandbox that it reaches over the network.
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { run, setUp } from './setup.mjs';

const [system, ...options] = process.argv.slice(2);
if (system !== 'android' && system !== 'ios') {
  console.error('Say which: "npm run phone android" or "npm run phone ios".');
  process.exit(1);
}

const networkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;

const host = process.env.PHONE_SANDBOX || networkAddress();
if (!host) {
  console.error('This computer is in no network. Name its address for the phone in PHONE_SANDBOX.');
  process.exit(1);
}

setUp();
const origin = `http://${host}:${process.env.PORT || 8080}`;
Object.assign(process.env, {
  SANDBOX_FOR_PHONES: '1',
  EXPO_PUBLIC_API_BASE_URL: origin,
  EXPO_PUBLIC_MFP_SERVER_URL: origin,
  EXPO_PUBLIC_ENGINE_IMAGES_URL: `${origin}/pictures`,
});

const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], { stdio: 'inherit' });
try {
  run(['npx', 'expo', `run:${system}`, ...options].join(' '));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  sandbox.kill();
}
