// Runs the app on a phone or an emulator, together with the sandbox.
import { spawn } from 'node:child_process';
import { setUp } from './setup.mjs';

const [system, ...options] = process.argv.slice(2);
if (system !== 'android' && system !== 'ios') {
  console.error('Say which: "npm run phone android" or "npm run phone ios".');
  process.exit(1);
}

setUp();
const port = process.env.PORT || '8080';
const origin = `http://localhost:${port}`;
Object.assign(process.env, {
  // Also leaves aside the client that the platform's makers offer.
  EXPO_PUBLIC_ENV_CODE: 'local',
  EXPO_PUBLIC_API_BASE_URL: origin,
  EXPO_PUBLIC_MFP_SERVER_URL: origin,
  EXPO_PUBLIC_ENGINE_IMAGES_URL: `${origin}/pictures`,
});

/**
 * The sandbox answers on this computer only, and to an Android device "localhost" is itself: its connections
 * to the port are led here. Repeated, because the device may be started or plugged in at any time.
 */
function leadAndroidHere() {
  const adb = process.env.ANDROID_HOME ? `${process.env.ANDROID_HOME}/platform-tools/adb` : 'adb';
  const lead = () =>
    spawn(adb, ['reverse', `tcp:${port}`, `tcp:${port}`], { stdio: 'ignore' }).on('error', () => {});
  lead();
  return setInterval(lead, 5_000);
}

const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], { stdio: 'inherit' });
const leading = system === 'android' ? leadAndroidHere() : undefined;
const app = spawn('npx', ['expo', `run:${system}`, ...options], { stdio: 'inherit' });
app.on('exit', (code) => {
  clearInterval(leading);
  sandbox.kill();
  process.exitCode = code ?? 0;
});
