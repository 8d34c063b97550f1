// Builds the app for the browser and serves it together with the sandbox.
import { spawn } from 'node:child_process';
import { bundle, setUp } from './setup.mjs';

setUp();
console.log('Building the app …');
await bundle('web');
const sandbox = spawn('npx tsx sandbox/server.ts', { shell: true, stdio: 'inherit' });
sandbox.on('exit', (code) => process.exit(code ?? 0));
