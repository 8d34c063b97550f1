import { createServer } from 'node:http';
import { app } from './app';
import { settings } from './settings';

// "localhost" means either of the two loopback addresses, depending on who asks.
createServer(app).listen(settings.port, '127.0.0.1', () =>
  console.log(`Sandbox: http://localhost:${settings.port}/sandbox/`),
);
createServer(app)
  .on('error', () => undefined)
  .listen(settings.port, '::1');
