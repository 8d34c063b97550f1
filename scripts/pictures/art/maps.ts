/*
 * Draws the illustrated resort map in two languages and a seating plan for the theatre. The map is
 * laid out by hand on a canvas of 720 by 480, painted from the ground up through roads, lake and
 * trees to buildings, labels and the title plate. The seating plan is computed instead, row by
 * row. Both return a drawing with its size and SVG, and the table at the end offers them as
 * functions.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { lettering, letteringWidth } from '../lettering';
import { palette } from '../palette';
import { HOTELS } from './hotels';
import { gondola, rope, ropePoint } from './parts/cablecar';
import { darker, lighter, mix } from './parts/colour';
import { pines } from './parts/landscape';
import { MOODS } from './parts/moods';
import { carousel, ferrisWheel } from './parts/rides';
import { box, diagonal, disc, down, path, rect, round, shadow, stroke } from './parts/svg';
import { type TowerName, tower } from './parts/towers';

type Language = 'en' | 'mandarin';

const { red, gold, darkGrey } = palette;

/**
 * The white pill is as wide as the measured text plus 10 on either side and reaches from y - 14 to
 * y + 6, so x is its centre and y lies close to the text's baseline.
 */
function label(text: string, x: number, y: number, colour: string): string {
  const width = letteringWidth(text, 12, 'semibold') + 20;
  return (
    shadow(2, 1, 0.25, path(box(x - width / 2, y - 14, width, 20, 10), '#ffffff')) +
    lettering(text, {
      x,
      y: y + 0.5,
      size: 12,
      weight: 'semibold',
      anchor: 'middle',
      fill: darker(colour, 0.2),
    })
  );
}

/**
 * The Record type makes the compiler demand all five texts for both languages. Hotel labels are
 * not among them; they come from the hotel table and read the same on both maps.
 */
const PLACES: Record<Language, Record<'park' | 'theatre' | 'cable' | 'lake' | 'title', string>> = {
  en: {
    park: 'Theme Park',
    theatre: 'Theatre',
    cable: 'Cable Car Station',
    lake: 'Lake Garden',
    title: 'Resort Map',
  },
  mandarin: { park: '主题乐园', theatre: '剧院', cable: '缆车站', lake: '湖畔花园', title: '度假村地图' },
};

function resortMap(language: Language): Drawing {
  const [width, height] = [720, 480];
  const places = PLACES[language];
  // A copy with its own lamp colour, so the shared day mood stays unchanged for other pictures.
  const day = { ...MOODS.day, lamps: '#fff6d6' };
  // Places a tower by the middle of its foot and hangs the label below it: foot + 18 puts the top
  // of the pill 4 under the building. The brand prefix and a final " Hotel" are cut from the
  // label.
  const hotel = (code: keyof typeof HOTELS, x: number, foot: number, w: number, h: number) => {
    const { name, colour, tower: form } = HOTELS[code];
    return (
      tower(form as TowerName, { x, foot, width: w, height: h, colour, mood: day, lit: 0.35 }) +
      label(name.replace('Valmora ', '').replace(/ Hotel$/, ''), x, foot + 18, colour)
    );
  };
  // Three separate strokes in one path, drawn three times: a wide soft border, the white surface
  // and the dashed centre line. The lake is painted afterwards and covers the end of the last
  // branch.
  const road =
    'M-10 420C110 400 150 330 260 330S420 360 500 300S640 200 730 210M260 330C250 250 180 220 120 210M430 338C450 390 520 430 600 440';
  // Shared by the rope and both cabins to keep them aligned. The rope starts at (590, 176), inside
  // the station's outline, and the station is painted later to hide that end.
  const line = [590, 176, 730, 60, 12] as const;
  return {
    width,
    height,
    svg:
      rect(0, 0, width, height, down([0, '#cfe3cf'], [1, '#a9cfa8'])) +
      path('M0 0H720V110Q600 60 500 96T300 84T120 110T0 84z', down([0, '#8fb9a0'], [1, '#bcd9bd'])) +
      stroke(road, '#8fae92', 27, { opacity: 0.5 }) +
      stroke(road, '#ffffff', 20) +
      stroke(road, '#e5d9c6', 2, { 'stroke-dasharray': '10 9' }) +
      path('M500 480C470 420 540 372 620 376S740 420 730 490z', diagonal([0, '#8fd3df'], [1, '#4aa5bb'])) +
      pines(
        { from: 0, to: 250, foot: (x) => 112 + Math.sin(x / 30) * 12, tall: 34, seed: 3 },
        '#4f8f6a',
        '#2f6b52',
      ) +
      pines(
        { from: 440, to: 590, foot: (x) => 100 + Math.sin(x / 24) * 10, tall: 30, seed: 5 },
        '#4f8f6a',
        '#2f6b52',
      ) +
      pines({ from: 10, to: 130, foot: () => 470, tall: 40, seed: 8 }, '#4f8f6a', '#2f6b52') +
      hotel('BNH', 78, 292, 62, 118) +
      hotel('TR', 176, 190, 54, 92) +
      hotel('VG', 300, 290, 62, 160) +
      hotel('MD', 384, 254, 48, 112) +
      hotel('AB', 470, 250, 46, 124) +
      hotel('VCH', 656, 320, 62, 90) +
      ferrisWheel(240, 392, 44, 446, '#8f6cc4', 5, 12) +
      carousel(330, 444, 74) +
      label(places.park, 282, 466, '#8a53c4') +
      path('M400 428V392Q432 366 464 392V428z', diagonal([0, lighter(red, 0.2)], [1, palette.deepRed])) +
      rect(408, 404, 48, 24, '#ffe2a0') +
      [416, 430, 444].map((x) => rect(x, 400, 5, 28, '#ffffff')).join('') +
      label(places.theatre, 432, 450, red) +
      rope(...line, '#4d3440', 2) +
      gondola(...ropePoint(...line, 0.42), 30, red) +
      gondola(...ropePoint(...line, 0.8), 24, red) +
      path('M556 204V182L588 164L620 182V204z', diagonal([0, '#4bc0c8'], [1, '#106f76'])) +
      label(places.cable, 588, 224, '#106f76') +
      label(places.lake, 618, 424, '#106f76') +
      shadow(4, 2, 0.2, path(box(18, 16, 190, 46, 23), '#ffffff')) +
      brandMark(45, 40, 28, red, gold) +
      lettering(places.title, { x: 68, y: 46, size: 19, weight: 'semibold', fill: darkGrey }),
  };
}

/** Rows of seats in arcs before a stage, coloured by price. */
function seating(): Drawing {
  const [width, height] = [360, 300];
  const zones = [red, gold, '#5cced6', '#a87aff'];
  let seats = '';
  for (let row = 0; row < 12; row += 1) {
    // Rows lie 15 apart, with 6 more after every third row to part the price zones: row 2 has
    // radius 108 and row 3 has 129.
    const r = 78 + row * 15 + Math.floor(row / 3) * 6;
    const count = 13 + row * 2;
    for (let i = 0; i < count; i += 1) {
      const share = i / (count - 1);
      // Leaves out seats near 30 and 70 percent of the row to open two aisles. In row 1, with 15
      // seats, numbers 4 (0.286) and 10 (0.714) go; row 0, with 13, has none close enough and
      // stays whole.
      if (Math.abs(share - 0.3) < 0.022 || Math.abs(share - 0.7) < 0.022) continue;
      // Fans from about 31 to 149 degrees, left to right. The factor 0.74 below narrows the arcs:
      // the last row, radius 261, starts near x = 14, and without it would begin left of the
      // canvas.
      const angle = Math.PI * (0.17 + share * 0.66);
      // Four colours for three rows apiece cover exactly twelve rows; more rows need another
      // colour here.
      const colour = zones[Math.floor(row / 3)] as string;
      // The seat is drawn around the origin, and SVG applies the rotation before the move, so it
      // turns on the spot to follow the arc. The middle seat gets a turn of 0.
      seats += rect(-4, -4, 8, 7.6, colour, {
        rx: 2.4,
        transform: `translate(${(180 - Math.cos(angle) * r * 0.74).toFixed(1)} ${(16 + Math.sin(angle) * r).toFixed(1)}) rotate(${((angle * 180) / Math.PI - 90).toFixed(1)})`,
      });
    }
  }
  return {
    width,
    height,
    svg:
      path(box(0, 0, width, height, 16), '#fbf7f8') +
      disc(180, 20, 120, round([0, mix('#ffffff', gold, 0.7), 0.8], [1, '#ffffff', 0])) +
      path('M92 14H268L246 58Q180 76 114 58z', diagonal([0, lighter(red, 0.1)], [1, palette.deepRed])) +
      lettering('STAGE', {
        x: 181,
        y: 44,
        size: 16,
        weight: 'semibold',
        anchor: 'middle',
        letterSpacing: 3,
        fill: '#ffffff',
      }) +
      seats,
  };
}

export const drawings: Drawings = {
  mapImageEnglish: () => resortMap('en'),
  mapImageMandarin: () => resortMap('mandarin'),
  stageSeating: seating,
};
