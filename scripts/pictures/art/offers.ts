/*
 * Renders a square picture for each named scene and saves it as a JPEG. The scene table only binds
 * a name to a drawing function and a position in that function's list, and writeOfferPictures
 * walks the table in order, one file at a time.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { svgDocument } from '../drawing';
import { journey } from './journeys';
import { meal } from './meals';
import { night } from './nights';
import { park } from './parks';
import { ROOMS, room } from './rooms';
import { show } from './shows';

const SIDE = 300;
const SCALE = 1.4;

type Scene = (width: number, height: number) => string;

/**
 * Each key becomes a file name, and the numbers are positions in the lists of other modules, so
 * reordering those lists changes the pictures without any type error here.
 */
const scenes: Record<string, Scene> = {
  noodles: (w, h) => meal(w, h, 0),
  dimsum: (w, h) => meal(w, h, 1),
  dinner: (w, h) => meal(w, h, 2),
  satay: (w, h) => meal(w, h, 3),
  tea: (w, h) => meal(w, h, 4),
  drinks: (w, h) => night(w, h, 1),
  lounge: (w, h) => night(w, h, 2),
  coaster: (w, h) => park(w, h, 1),
  carousel: (w, h) => park(w, h, 2),
  balloons: (w, h) => park(w, h, 5),
  bath: (w, h) => room(w, h, ROOMS[3]),
  suite: (w, h) => room(w, h, ROOMS[0]),
  concert: (w, h) => show(w, h, 1),
  gala: (w, h) => show(w, h, 5),
  cablecar: (w, h) => journey(w, h, 0),
};

/** The pictures of the offer wallet, which the voucher service keeps as JPEG files. */
export async function writeOfferPictures(folder: string) {
  // This must come before the first toFile. With recursive set, a folder that already exists is no
  // error.
  mkdirSync(folder, { recursive: true });
  for (const [name, scene] of Object.entries(scenes)) {
    const document = svgDocument({ width: SIDE, height: SIDE, svg: scene(SIDE, SIDE) }, SCALE);
    await sharp(Buffer.from(document))
      .jpeg({ quality: 80, mozjpeg: true })
      .toFile(join(folder, `${name}.jpg`));
  }
}
