import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { Router, static as serve } from 'express';

/** The folder with the built app; another build can be tried by naming its folder. */
const dist = resolve(process.env.DIST || resolve(__dirname, '../dist'));
const page = resolve(dist, 'index.html');
/** The bundler puts a content hash into these names, so a name never changes its content. */
const hashedName = /[.-][0-9a-f]{8,}\.\w+$/;
const forever = 'public, max-age=31536000, immutable';

/** The built browser app. */
export const webApp = Router();
webApp.use(
  serve(dist, {
    setHeaders: (response, file) =>
      response.set({ 'Cache-Control': hashedName.test(file) ? forever : 'no-cache' }),
  }),
);
webApp.get('/{*path}', (request, response) => {
  // A missing file is missing; only pages fall back to the app.
  if (/\.\w+$/.test(request.path)) return void response.status(404).send('Not found');
  if (!existsSync(page)) return void response.status(503).send('The app is not built yet: run "npm start".');
  response.set('Cache-Control', 'no-cache').sendFile(page);
});
