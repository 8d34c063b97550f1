/*
 * Renders the resort scenes to WebP files. Each list of subjects becomes a run of named scene
 * functions, gathered in one record when the module loads; writing then draws, wraps and encodes
 * them one after another.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { svgDocument } from '../drawing';
import { exterior } from './exteriors';
import { HOTELS, type HotelCode } from './hotels';
import { JOURNEYS, journey } from './journeys';
import { MEALS, meal } from './meals';
import { NIGHTS, night } from './nights';
import { park, RIDES } from './parks';
import { ROOMS, room } from './rooms';
import { SHOWS, show } from './shows';

type Scene = (width: number, height: number) => string;

const WIDTH = 900;
const HEIGHT = 600;
const SCALE = 4 / 3;

/**
 * Numbers start at 1 and follow list order, so the first hotel becomes hotel-1.webp. Inserting a
 * subject anywhere but at the end renames those after it.
 */
const numbered = (kind: string, scenes: readonly Scene[]): [string, Scene][] =>
  scenes.map((scene, i) => [`${kind}-${i + 1}`, scene]);

/** The resort's photos, as its content systems would serve them. */
const contentPictures: Record<string, Scene> = Object.fromEntries([
  ...numbered(
    'hotel',
    (Object.keys(HOTELS) as HotelCode[]).map((code) => (w, h) => exterior(w, h, code)),
  ),
  ...numbered(
    'room',
    ROOMS.map((look) => (w, h) => room(w, h, look)),
  ),
  ...numbered(
    'show',
    SHOWS.map((_, i) => (w, h) => show(w, h, i)),
  ),
  ...numbered(
    'park',
    RIDES.map((_, i) => (w, h) => park(w, h, i)),
  ),
  ...numbered(
    'night',
    NIGHTS.map((_, i) => (w, h) => night(w, h, i)),
  ),
  ...numbered(
    'dining',
    MEALS.map((_, i) => (w, h) => meal(w, h, i)),
  ),
  ...numbered(
    'transport',
    JOURNEYS.map((_, i) => (w, h) => journey(w, h, i)),
  ),
]);

/**
 * The folder must already exist, since sharp does not create it. Files of the same name are
 * replaced, and the first failure rejects the promise, leaving earlier files in place.
 */
export async function writeContentPictures(folder: string) {
  for (const [name, scene] of Object.entries(contentPictures)) {
    const document = svgDocument({ width: WIDTH, height: HEIGHT, svg: scene(WIDTH, HEIGHT) }, SCALE);
    await sharp(Buffer.from(document))
      .webp({ quality: 84, effort: 6 })
      .toFile(join(folder, `${name}.webp`));
  }
}
