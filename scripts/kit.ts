/** Builds the kit page apart from the app, whose bundle never holds it, and serves it: `npm run kit`. */
import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import express from 'express';

const OUTPUT = '.expo/kit';
const PORT = Number(process.env.PORT ?? 8101);

const PAGE = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Component kit</title>
<style>html, body, #root { height: 100% } body { margin: 0; overflow: hidden } #root { display: flex }</style>
<div id="root"></div>
<script src="/kit.js"></script>
</html>
`;

mkdirSync(OUTPUT, { recursive: true });
writeFileSync(`${OUTPUT}/index.html`, PAGE);

/**
 * The bundle must be named kit.js and lie beside the page, whose script tag asks for /kit.js.
 */
const bundle = ['--entry-file', 'src/components/kit/index.ts', '--bundle-output', `${OUTPUT}/kit.js`];
/**
 * Blocks until the bundler ends, so the server below never starts with half a bundle. The status
 * is null if npx could not start or was killed by a signal, and the script then exits with 1.
 */
const { status } = spawnSync(
  'npx',
  ['expo', 'export:embed', '--platform', 'web', '--dev', 'true', ...bundle, '--assets-dest', OUTPUT],
  { stdio: 'inherit' },
);
if (status !== 0) process.exit(status ?? 1);

// Bound to the loopback address, so other devices can't open the page.
express()
  .use(express.static(OUTPUT))
  .listen(PORT, '127.0.0.1', (error) => {
    if (!error) return console.log(`The kit page: http://localhost:${PORT}`);
    console.error(`The kit page can't use port ${PORT}: ${error.message}\nChoose another one with PORT.`);
    process.exit(1);
  });
