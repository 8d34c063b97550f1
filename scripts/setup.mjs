// What the commands need before anything else can run: packages, build values, a browser.
import { execSync, spawn, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const changedAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

export function run(command, environment = {}) {
  const { status } = spawnSync(command, {
    shell: true,
    stdio: 'inherit',
    env: { ...process.env, ...environment },
  });
  if (status !== 0) throw new Error(`"${command}" failed.`);
}

/** Runs beside other commands: its words are only worth reading when something went wrong. */
export function runQuietly(command, environment = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, { shell: true, env: { ...process.env, ...environment } });
    let output = '';
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    child.on('close', (status) => {
      if (status === 0) resolve();
      else reject(new Error(`${output}\n"${command}" failed.`));
    });
  });
}

/** Bundles the app into `dist`. */
export const bundle = (platform) => runQuietly(`npx expo export --platform ${platform}`);

function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.log('Installing the packages …');
  run('npm ci --no-audit --no-fund --loglevel=error');
}

export function setUp() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) throw new Error('Node 20.19 or later is needed.');
  installPackages();
  // The local build is for the sandbox, whatever an operator's shell or `.env` says.
  for (const name in process.env) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
  process.loadEnvFile('sandbox/buildValues.env');
}

function findBrowser() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
  for (const name of names) {
    const { status, stdout } = spawnSync(`command -v ${name}`, { shell: true, encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
}

/** The path of a Chromium; "" lets the journeys use the one that the test runner has fetched. */
export function provideBrowser() {
  const found = process.env.CHROMIUM_PATH || findBrowser();
  if (found) return found;
  console.log('No Chromium found: installing one …');
  try {
    execSync('npx playwright install chromium', { stdio: 'inherit' });
    return '';
  } catch {
    run('apt-get update -qq && apt-get install -y -qq chromium');
    return findBrowser();
  }
}

/** An app that is open at the usual port goes on undisturbed. */
export const findFreePort = () =>
  new Promise((resolve) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address();
      probe.close(() => resolve(String(port)));
    });
  });
