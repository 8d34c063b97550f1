import { existsSync, readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { Router, static as serve } from 'express';

/** The folder with the built app; another build can be tried by naming its folder. */
const dist = resolve(process.env.DIST || resolve(__dirname, '../dist'));
const page = resolve(dist, 'index.html');
/** The bundler puts a content hash into these names, so a name never changes its content. */
const hashedName = /[.-][0-9a-f]{8,}\.\w+$/;
const forever = 'public, max-age=31536000, immutable';

const compress = promisify(brotliCompress);
const compressed = new Map<string, Promise<Buffer>>();

/** A script's compressed form. It is made once, since that takes longer than sending it. */
function compressedScript(path: string) {
  const held = compressed.get(path);
  if (held) return held;
  const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } };
  const made = readFile(resolve(dist, `.${path}`)).then((script) => compress(script, options));
  compressed.set(path, made);
  made.catch(() => compressed.delete(path));
  return made;
}

/** What the first screen draws with. The app would only ask for it once that is drawn. */
const firstFiles = [
  {
    folder: 'assets/node_modules/@expo-google-fonts/jost',
    name: /(400Regular|600SemiBold)\.\w+\.ttf$/,
    as: 'font; crossorigin',
  },
  {
    folder: 'assets/src/assets/images',
    name: /^(login_bg\.\w+@2x|valmora_logo_white_vertical\.\w+@3x)\.webp$/,
    as: 'image',
  },
];

const preloads = () =>
  firstFiles.flatMap(({ folder, name, as }) =>
    existsSync(resolve(dist, folder))
      ? readdirSync(resolve(dist, folder), { recursive: true, encoding: 'utf8' })
          .filter((file) => name.test(file))
          .map((file) => `</${folder}/${file.replaceAll(sep, '/')}>; rel=preload; as=${as}`)
      : [],
  );

const pageHeaders = () => ({ 'Cache-Control': 'no-cache', Link: preloads().join(', ') });

/** The built browser app. */
export const webApp = Router();
webApp.get(/^\/_expo\/static\/[\w/-]+\.js$/, async (request, response, next) => {
  if (!hashedName.test(request.path) || !request.acceptsEncodings('br')) return next();
  const script = await compressedScript(request.path).catch(() => undefined);
  if (!script) return next();
  response.set({ 'Content-Encoding': 'br', 'Cache-Control': forever, Vary: 'Accept-Encoding' });
  response.type('js').send(script);
});
webApp.use(
  serve(dist, {
    setHeaders: (response, file) =>
      response.set(
        file === page ? pageHeaders() : { 'Cache-Control': hashedName.test(file) ? forever : 'no-cache' },
      ),
  }),
);
webApp.get('/{*path}', (request, response) => {
  // A missing file is missing; only pages fall back to the app.
  if (/\.\w+$/.test(request.path)) return void response.status(404).send('Not found');
  if (!existsSync(page)) return void response.status(503).send('The app is not built yet: run "npm start".');
  response.set(pageHeaders()).sendFile(page);
});
