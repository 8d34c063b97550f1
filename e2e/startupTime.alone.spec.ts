import { execSync, spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type Browser, expect, test } from '@playwright/test';

/* The app may take twice as long to its first usable screen as an app that shows nothing but a word. */
const ALLOWED = 2;
const OPENINGS = 9;

const root = resolve(__dirname, '..');
let folder: string;

/** Bundles the blank app outside the repository, whose own settings would else apply to it. */
function buildBlankApp() {
  folder = mkdtempSync(join(tmpdir(), 'blank-app-'));
  cpSync(join(__dirname, 'blankApp'), folder, { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, 'package.json'), '{"name":"blank","version":"1.0.0","main":"index.js"}');
  writeFileSync(
    join(folder, 'app.json'),
    '{"expo":{"name":"blank","slug":"blank","web":{"bundler":"metro","output":"single"}}}',
  );
  execSync('npx expo export --platform web', {
    cwd: folder,
    stdio: 'pipe',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1' },
  });
}

const freePort = () =>
  new Promise<number>((resolvePort) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address() as { port: number };
      probe.close(() => resolvePort(port));
    });
  });

/** Serves the blank app the way ours is served. */
async function serveBlankApp() {
  const port = await freePort();
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    cwd: root,
    env: { ...process.env, PORT: String(port), DIST: join(folder, 'dist') },
    stdio: 'ignore',
  });
  const url = `http://localhost:${port}`;
  await expect(async () => expect((await fetch(url)).ok).toBe(true)).toPass({ timeout: 20_000 });
  return { url, stop: () => server.kill() };
}

/** Milliseconds from opening the address, with nothing cached, until a word of the page is painted. */
async function timeUntil(browser: Browser, url: string, word: string) {
  const page = await browser.newPage();
  await page.addInitScript((awaited) => {
    localStorage.setItem('misc.isNotFirstLaunch', 'true');
    const painted = new Promise((done) => {
      const observer = new MutationObserver(() => {
        if (!document.body?.textContent?.includes(awaited)) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => done(performance.now())));
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    });
    Object.assign(window, { painted });
  }, word);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.evaluate(() => (window as unknown as { painted: Promise<number> }).painted);
  await page.close();
  return time;
}

const median = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(times.length / 2)];

test.afterAll(() => rmSync(folder, { recursive: true, force: true }));

test('the first usable screen comes in at most twice the time of a blank app', async ({
  browser,
  baseURL,
}) => {
  test.setTimeout(240_000);
  buildBlankApp();
  const blank = await serveBlankApp();

  /** The openings take turns, so that whatever else the machine does slows both down. */
  async function compare() {
    const times = { blank: [] as number[], app: [] as number[] };
    for (let opening = 0; opening < OPENINGS; opening += 1) {
      times.blank.push(await timeUntil(browser, blank.url, 'Ready'));
      times.app.push(await timeUntil(browser, baseURL as string, 'Login'));
    }
    const [ofBlank, ofApp] = [median(times.blank), median(times.app)];
    console.log(`blank app ${Math.round(ofBlank)} ms, ours ${Math.round(ofApp)} ms`);
    return ofApp / ofBlank;
  }

  try {
    // The first openings let the servers compress the scripts.
    await timeUntil(browser, blank.url, 'Ready');
    await timeUntil(browser, baseURL as string, 'Login');
    const ratio = await compare();
    expect(ratio > ALLOWED ? await compare() : ratio).toBeLessThanOrEqual(ALLOWED);
  } finally {
    blank.stop();
  }
});
