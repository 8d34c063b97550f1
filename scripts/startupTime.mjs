// Compares how long the app and a blank one take, in a browser with nothing cached, to their first screen.
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { bundle, findFreePort, provideBrowser, root, runQuietly, setUp } from './setup.mjs';

/**
 * The app may take this many times as long as an app that shows nothing but a word: a little more than the 1.5 to 1.6
 * that it takes on a quiet machine, so that a step back shows. What is left is running the code of a real page (store,
 * texts, navigation) and drawing it; the first page loads nothing that it does without.
 */
const ALLOWED = 1.65;
const OPENINGS = Number(process.argv[2]) || 21;

/** Bundles the blank app outside the repository, whose own settings would else apply to it. */
async function buildBlankApp() {
  const folder = mkdtempSync(join(tmpdir(), 'blank-app-'));
  cpSync(join(root, 'scripts/blankApp'), folder, { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, 'package.json'), '{"name":"blank","version":"1.0.0","main":"index.js"}');
  writeFileSync(
    join(folder, 'app.json'),
    '{"expo":{"name":"blank","slug":"blank","web":{"bundler":"metro","output":"single"}}}',
  );
  await runQuietly(`cd "${folder}" && npx expo export --platform web`, { CI: '1', EXPO_OFFLINE: '1' });
  return folder;
}

/** Both apps are served the same way, each with a sandbox of its own. */
async function serve(dist) {
  const port = await findFreePort();
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    env: { ...process.env, PORT: port, DIST: dist },
    stdio: 'ignore',
  });
  const url = `http://localhost:${port}`;
  for (let tries = 0; tries < 100; tries += 1) {
    if (
      await fetch(url).then(
        ({ ok }) => ok,
        () => false,
      )
    )
      break;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return { url, stop: () => server.kill() };
}

/** Milliseconds from opening the address until a word of the page is painted. */
async function timeUntil(browser, url, word) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript((awaited) => {
    localStorage.setItem('misc.isNotFirstLaunch', 'true');
    window.painted = new Promise((done) => {
      const observer = new MutationObserver(() => {
        if (!document.body?.textContent?.includes(awaited)) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => done(performance.now())));
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    });
  }, word);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.evaluate(() => window.painted);
  await page.close();
  return time;
}

const median = (times) => times.sort((one, other) => one - other)[Math.floor(times.length / 2)];

setUp();
console.log('Building both apps …');
await bundle('web');
const blankFolder = await buildBlankApp();
const servers = [];
const browser = await chromium.launch({ executablePath: provideBrowser() || undefined });
try {
  const [blank, app] = await Promise.all([serve(join(blankFolder, 'dist')), serve(join(root, 'dist'))]);
  servers.push(blank, app);
  // The first openings let the servers compress the scripts.
  await timeUntil(browser, blank.url, 'Ready');
  await timeUntil(browser, app.url, 'Login');

  // The openings take turns, so that whatever else the machine does slows both down.
  const times = { blank: [], app: [] };
  for (let opening = 0; opening < OPENINGS; opening += 1) {
    times.blank.push(await timeUntil(browser, blank.url, 'Ready'));
    times.app.push(await timeUntil(browser, app.url, 'Login'));
  }
  const [ofBlank, ofApp] = [median(times.blank), median(times.app)];
  const ratio = ofApp / ofBlank;
  console.log(`Blank app ${Math.round(ofBlank)} ms, ours ${Math.round(ofApp)} ms: ${ratio.toFixed(2)} times`);
  if (ratio > ALLOWED) {
    console.error(`At most ${ALLOWED} times are allowed.`);
    process.exitCode = 1;
  }
} finally {
  await browser.close();
  for (const server of servers) server.stop();
  rmSync(blankFolder, { recursive: true, force: true });
}
