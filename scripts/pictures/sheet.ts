/*
 * Lays pictures out in a grid and writes each full page as a PNG. `main` gathers the keys, narrows
 * them by the command's arguments and walks them page by page; `picture` yields a scaled bitmap
 * for each key. Grounds and labels are collected as SVG and rendered first, then the bitmaps are
 * composited on top.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import { collectPictures } from './collect';
import { svgDocument } from './drawing';
import { lettering } from './lettering';
import { palette } from './palette';

/*
 * `npm run pictures:sheet [part of a key …]` shows every drawing with its key, on a ground like the one it
 * stands on in the app: contact-sheet-1.png and so on.
 */

const COLUMN = 160;
const COLUMNS = 10;
const ROW = 150;
/**
 * A page holds 120 pictures and is 1600 wide and at most 1800 high.
 */
const ROWS = 12;

/**
 * Keys matching here get a deep red ground, since a white drawing would vanish on white. The test
 * ignores case and finds a part anywhere in the key.
 */
const isWhite = (key: string) =>
  /white|bookingCategories|buttonIcons\.cart|SortFilter|bluetoothInactive|splashLogo/i.test(key);

async function picture(key: string, collected: Awaited<ReturnType<typeof collectPictures>>) {
  const { drawings, animations } = collected;
  // A key without a drawing is taken to be an animation, so it must occur in one of the two.
  const source = drawings[key] ? Buffer.from(svgDocument(await drawings[key](), 2)) : await animations[key]();
  const pixels = sharp(source);
  const { width = 0, height = 0 } = await pixels.metadata();
  // Shrinks to fit 150 by 124 but does not enlarge: 300 by 124 is halved to 150 by 62.
  const scale = Math.min(1, (COLUMN - 10) / width, (ROW - 26) / height);
  // A very thin picture could round to 0, which sharp refuses as a size, so each side is at least
  // 1.
  return pixels
    .resize(Math.max(1, Math.round(width * scale)), Math.max(1, Math.round(height * scale)))
    .png()
    .toBuffer();
}

async function main() {
  const wanted = process.argv.slice(2);
  const collected = await collectPictures();
  const keys = Object.keys({ ...collected.drawings, ...collected.animations }).filter(
    (key) => !wanted.length || wanted.some((part) => key.toLowerCase().includes(part.toLowerCase())),
  );

  for (let start = 0, page = 1; start < keys.length; start += COLUMNS * ROWS, page += 1) {
    const shown = keys.slice(start, start + COLUMNS * ROWS);
    const width = COLUMNS * COLUMN;
    // The last page is cut to its rows: 25 keys fill three of them, 450 high.
    const height = Math.ceil(shown.length / COLUMNS) * ROW;
    const overlays: OverlayOptions[] = [];
    let grounds = '';
    let names = '';
    for (const [index, key] of shown.entries()) {
      const left = (index % COLUMNS) * COLUMN;
      const top = Math.floor(index / COLUMNS) * ROW;
      const ground = isWhite(key) ? palette.deepRed : palette.white;
      grounds += `<rect x="${left + 2}" y="${top + 2}" width="${COLUMN - 4}" height="${ROW - 20}" fill="${ground}"/>`;
      // Long keys keep their end, the more telling part of a dotted name; with the ellipsis they
      // come to 26 characters.
      const label = key.length > 26 ? `…${key.slice(-25)}` : key;
      names += lettering(label, { x: left + 4, y: top + ROW - 6, size: 11, fill: palette.darkGrey });
      const input = await picture(key, collected);
      // The scaled size is read back from the bitmap in order to centre it on its ground.
      const size = await sharp(input).metadata();
      overlays.push({
        input,
        left: left + Math.round((COLUMN - (size.width ?? 0)) / 2),
        top: top + 2 + Math.round((ROW - 20 - (size.height ?? 0)) / 2),
      });
    }
    const ground = svgDocument({
      width,
      height,
      svg: `<path fill="#eef0f2" d="M0 0h${width}v${height}H0z"/>${grounds}${names}`,
    });
    const file = join(__dirname, '../..', `contact-sheet-${page}.png`);
    writeFileSync(file, await sharp(Buffer.from(ground)).composite(overlays).png().toBuffer());
    console.log(file);
  }
}

main().catch((error) => {
  console.error(error);
  // Setting the code instead of calling `process.exit` lets pending output finish.
  process.exitCode = 1;
});
