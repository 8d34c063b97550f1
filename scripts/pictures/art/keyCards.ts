/*
 * Draws the room key cards and the wide backgrounds that go with them. The exported table maps
 * picture names to functions, so a picture is built only when its function is called. Card art is
 * a list of SVG layers handed to one helper, which clips them to the rounded outline and adds the
 * edge; the layers are listed from back to front. Hotel cards take colour, mood and tower from the
 * shared hotel table, while the group card has its own fixed design.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { lettering } from '../lettering';
import { palette } from '../palette';
import { exterior } from './exteriors';
import { HOTELS, type HotelCode } from './hotels';
import { darker, lighter } from './parts/colour';
import { lattice, rays, silk } from './parts/emblems';
import { hills, mist, sky, stars, sun } from './parts/landscape';
import { MOODS } from './parts/moods';
import { across, box, clip, diagonal, disc, fade, rect, round, stroke } from './parts/svg';
import { tower, towerShape } from './parts/towers';
import { resortScene } from './resort';

/** A plastic card with round corners; the upper right stays free for the Bluetooth sign. */
function plastic(width: number, height: number, ...art: string[]): Drawing {
  // The half-unit inset keeps the one-unit edge line, which straddles its path, wholly inside the
  // canvas. The line is added after the clip, so the clip does not shave off its outer half.
  const outline = box(0.5, 0.5, width - 1, height - 1, 13);
  return {
    width,
    height,
    densities: [2, 3],
    svg: clip(outline, ...art) + stroke(outline, '#ffffff', 1, { opacity: 0.28 }),
  };
}

function hotelCard(code: HotelCode, width = 279): Drawing {
  const look = HOTELS[code];
  const mood = MOODS[look.mood];
  const height = 176;
  // True for the Ambrel card, which is asked for at 176 wide. The tower then moves left from 0.72
  // to 0.62 of the width and the sun from 0.43 to 0.34.
  const square = width === height;
  // Two codes have fixed wording; the others use the hotel's name without " Hotel" above the word
  // HOTEL. For AB the second line is replaced further down by VALMORA RESORT.
  const [lead, under] =
    code === 'VCH'
      ? ['Cirrane', 'VALMORA HOTEL']
      : code === 'VG'
        ? ['Grand', 'VALMORA']
        : [look.name.replace(' Hotel', ''), 'HOTEL'];
  // The two dark gradients come after the scenery and before the mark and lettering, so they dim
  // the picture but not the words. The hill seed adds the lengths of the code and the tower name,
  // so hotels with equal sums share a seed.
  return plastic(
    width,
    height,
    sky(width, height, mood),
    mood.stars ? stars(width, height * 0.6, 7, 50) : '',
    sun(width * (square ? 0.34 : 0.43), height * 0.3, 9, mood),
    silk(width, height * 0.45, height * 0.5, lighter(look.colour, 0.6), 0.2, 9),
    hills(width, height, mood, {
      seed: 30 + code.length + look.tower.length,
      first: 0.66,
      last: 0.8,
      layers: 2,
      rise: 0.2,
    }),
    tower(look.tower, {
      x: width * (square ? 0.62 : 0.72),
      foot: height,
      width: 70,
      height: 134,
      colour: look.colour,
      mood,
      lit: 0.5,
    }),
    mist(width, height * 0.7, height * 0.4, mood.mist, 0.5, 6),
    rect(
      0,
      0,
      width * 0.7,
      height,
      across([0, darker(look.colour, 0.72), 0.8], [1, darker(look.colour, 0.72), 0]),
    ),
    rect(0, height * 0.55, width, height * 0.45, fade(darker(look.colour, 0.75), 0, 0.75)),
    brandMark(27, 28, 24, palette.white, palette.gold),
    lettering(lead as string, { x: 18, y: 142, size: 26, fill: palette.white, weight: 'medium' }),
    lettering(code === 'AB' ? 'VALMORA RESORT' : (under as string), {
      x: 19,
      y: 158,
      size: 9,
      fill: palette.gold,
      weight: 'medium',
      letterSpacing: 2.4,
    }),
  );
}

/** The group's own card: every tower as a silhouette under a red sky. */
function groupCard(): Drawing {
  const [width, height] = [279, 176];
  const ink = darker(palette.deepRed, 0.5);
  // The five towers step right by 0.072 of the width, from 0.67 to 0.958, in two alternating
  // shades. The third is the widest (36) and tallest (112), and at 0.814 it stands almost centred
  // on the glow and rays at 0.81.
  return plastic(
    width,
    height,
    rect(0, 0, width, height, diagonal([0, palette.red], [0.6, palette.deepRed], [1, '#4a0a24'])),
    lattice(width, height, 15, '#ffffff', 0.08),
    rays(width * 0.81, height * 1.02, 240, palette.gold, 0.4),
    disc(width * 0.81, height * 0.86, 90, round([0, palette.gold, 0.65], [1, palette.gold, 0])),
    ...(['cirrane', 'meridel', 'grand', 'ambrel', 'tarrow'] as const).map((name, i) =>
      towerShape(
        name,
        {
          x: width * (0.67 + i * 0.072),
          foot: height,
          width: 25 + (i === 2 ? 11 : 0),
          height: [62, 84, 112, 92, 66][i] as number,
        },
        i % 2 ? ink : darker(palette.deepRed, 0.3),
      ),
    ),
    brandMark(38, 42, 42, palette.white, palette.gold),
    lettering('Solvane Valmora', { x: 18, y: 142, size: 20, fill: palette.white, weight: 'medium' }),
    lettering('ROOM KEY', {
      x: 19,
      y: 158,
      size: 9,
      fill: palette.gold,
      weight: 'medium',
      letterSpacing: 2.4,
    }),
  );
}

/**
 * Returns a function rather than a drawing, which is the form the table below holds.
 */
const scene = (code: HotelCode) => (): Drawing => ({
  width: 360,
  height: 240,
  svg: exterior(360, 240, code),
});

export const drawings: Drawings = {
  'digitalKey.cardType.solvane': groupCard,
  'digitalKey.cardType.ambrel': () => hotelCard('AB', 176),
  'digitalKey.cardType.cirrane': () => hotelCard('VCH'),
  'digitalKey.cardType.tarrow': () => hotelCard('TR'),
  'digitalKey.cardType.valmoraGrand': () => hotelCard('VG'),
  'digitalKey.cardType.ambrelBg': scene('AB'),
  'digitalKey.cardType.cirraneBg': scene('VCH'),
  'digitalKey.cardType.tarrowBg': scene('TR'),
  'digitalKey.cardType.valmoraGrandBg': scene('VG'),
  'digitalKey.cardType.solvaneBg': () => ({ width: 360, height: 240, svg: resortScene(360, 240, 0.78, 130) }),
};
