/*
 * Renders the registry's pictures into the app's image folder and writes the module that maps each
 * key to its file. `main` collects and renders first, then resolves the keys that borrow another's
 * picture, and only after that writes its files, so a key that nothing draws stops the build
 * before the image folder is changed. Files with unchanged bytes are left alone.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { appFiles } from './appFiles';
import { writeContentPictures } from './art/content';
import { writeNotices } from './art/notices';
import { writeOfferPictures } from './art/offers';
import { collectPictures, drawnKey } from './collect';
import { svgDocument } from './drawing';
import { registry } from './registry';
import { registryModule } from './registryModule';
import { type RenderedFile, renderDrawing } from './render';

const root = join(__dirname, '../..');
/**
 * The build owns this folder: whatever it did not produce in the current run is deleted at the
 * end.
 */
const folder = join(root, 'src/assets/images');
const sandboxFolder = join(root, 'sandbox/pictures');

/** File names differ by more than case: Android's resource names are lower case throughout. */
const fileNameOf = (key: string) =>
  key
    .replace(/\./g, '_')
    .replace(/([a-z0-9])([A-Z])/g, '$1_$2')
    .toLowerCase();

async function main() {
  const { drawings, animations } = await collectPictures();
  const fileOfKey = new Map<string, string>();
  const fileOfContent = new Map<string, string>();
  const files: RenderedFile[] = [];

  const densities = new Map<string, number>();

  // Pictures with the same bytes are stored once, under the name of the key that came first in the
  // registry; later keys are pointed at that file.
  const keep = (key: string, rendered: RenderedFile[]) => {
    const hash = createHash('sha1');
    for (const { data } of rendered) hash.update(data);
    const content = hash.digest('hex');
    const file = fileOfContent.get(content) ?? rendered[0].name;
    if (!fileOfContent.has(content)) files.push(...rendered);
    fileOfContent.set(content, file);
    fileOfKey.set(key, file);
    densities.set(rendered[0].name, rendered.at(-1)?.density ?? 1);
  };

  for (const key of Object.keys(registry)) {
    if (animations[key])
      keep(key, [{ name: `${fileNameOf(key)}.gif`, density: 1, data: await animations[key]() }]);
    else if (drawings[key]) keep(key, await renderDrawing(await drawings[key](), fileNameOf(key)));
  }

  // This takes a second pass because a key may borrow from one that comes later in the registry.
  const pictures = new Map<string, string>();
  for (const key of Object.keys(registry)) {
    const drawn = drawnKey(key, (other) => fileOfKey.has(other));
    if (!drawn) throw new Error(`Nothing draws ${key}`);
    pictures.set(key, fileOfKey.get(drawn)!);
  }

  mkdirSync(folder, { recursive: true });
  await writeAppFiles();
  await writeContentPictures(sandboxFolder);
  await writeNotices(sandboxFolder);
  await writeOfferPictures(join(sandboxFolder, 'offers'));
  const current = new Set(files.map(({ name }) => name));
  for (const { name, data } of files) {
    const path = join(folder, name);
    if (!isSame(path, data)) writeFileSync(path, data);
  }
  writeFileSync(join(root, 'src/theme/images.ts'), registryModule(pictures, densities));
  for (const name of readdirSync(folder)) if (!current.has(name)) rmSync(join(folder, name));

  const size = files.reduce((sum, { data }) => sum + data.length, 0);
  console.log(`${pictures.size} keys, ${files.length} files, ${(size / 1e6).toFixed(2)} MB`);
}

async function writeAppFiles() {
  mkdirSync(join(root, 'assets/shortcuts'), { recursive: true });
  // The height follows from the width: a drawing 48 wide at 96 pixels is scaled by 2. Only
  // `shortcuts` is created above, so other folders named in the paths must exist already.
  for (const [path, { drawing, pixels }] of Object.entries(appFiles)) {
    const picture = sharp(Buffer.from(svgDocument(drawing, pixels / drawing.width)));
    const data = await picture.png({ palette: true, effort: 10 }).toBuffer();
    if (!isSame(join(root, 'assets', path), data)) writeFileSync(join(root, 'assets', path), data);
  }
}

function isSame(path: string, data: Buffer) {
  try {
    return readFileSync(path).equals(data);
  } catch {
    // A file that is missing or can't be read counts as different and gets written.
    return false;
  }
}

main().catch((error) => {
  console.error(error);
  // Setting the code instead of exiting lets pending output finish.
  process.exitCode = 1;
});
