/*
 * Starts the app on both loopback addresses and prints how to sign in. The time zone's import has
 * to stay first, so that the zone is set before the other modules load and work with dates.
 */
import './resortTime';
import { createServer } from 'node:http';
import { app } from './app';
import { members, seededPassword } from './members/members';
import { settings } from './settings';

const address = `http://localhost:${settings.port}`;

function introduce() {
  const rows = members.map(({ mobile, email, note }) => `  ${mobile}  ${email.padEnd(20)} ${note}`);
  console.log(`
The app:       ${address}
Its sandbox:   ${address}/sandbox/  (one-time codes, members, switches)

Sign in with any of these, password ${seededPassword}
${rows.join('\n')}
`);
}

createServer(app)
  .on('error', (error) => {
    console.error(
      `The sandbox can't use port ${settings.port}: ${error.message}\nChoose another one with PORT.`,
    );
    process.exit(1);
  })
  .listen(settings.port, '127.0.0.1', introduce);

// "localhost" may also mean the other loopback address; a machine without it does with one.
createServer(app)
  .on('error', () => undefined)
  .listen(settings.port, '::1');
