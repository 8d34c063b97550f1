// Everything that must hold before a change lands.
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bundle, findFreePort, provideBrowser, root, run, setUp } from './setup.mjs';

setUp();

async function generateNativeProjects() {
  const copy = mkdtempSync(join(tmpdir(), 'native-projects-'));
  const parts = ['app.config.ts', 'package.json', 'tsconfig.json', 'assets', 'plugins', 'src/assets'];
  await Promise.all(parts.map((part) => cp(join(root, part), join(copy, part), { recursive: true })));
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
  try {
    run(`cd "${copy}" && npx expo prebuild --no-install`, {
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_GIT_STATUS: '1',
    });
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

const steps = {
  Types: () => run('npx tsc --noEmit -p .'),
  'Lint and format': () => run('npx biome check --diagnostic-level=error'),
  'Unit tests': () => run('npx jest'),
  'Bundles for browser, iOS and Android': () => bundle('all'),
  'Native projects': generateNativeProjects,
  Journeys: async () => {
    const port = process.env.TEST_PORT || (await findFreePort());
    run('npx playwright test', { CHROMIUM_PATH: provideBrowser(), TEST_PORT: port });
  },
};

const failed = [];
for (const [name, check] of Object.entries(steps)) {
  const begun = Date.now();
  console.log(`\n── ${name}`);
  try {
    await check();
  } catch (error) {
    failed.push(name);
    console.error(error.message);
  }
  console.log(
    `── ${name}: ${failed.includes(name) ? 'failed' : 'passed'} in ${Math.round((Date.now() - begun) / 1000)} s`,
  );
}

if (failed.length) console.error(`\nFailed: ${failed.join(', ')}`);
console.log(`\n${Object.keys(steps).length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length ? 1 : 0);
