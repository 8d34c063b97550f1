/*
 * Draws a hotel room as SVG markup from a short description: hotel, layout and mood. The hotel
 * gives the accent colour and the tower in the painting, the mood gives the light and the view,
 * and the layout picks the window size and the furniture. The room function first fixes shared
 * measures, then builds the shell, the furniture and a final wash of light, in that paint order.
 * Widths scale with the picture's width, while most vertical positions are shares of its height.
 */
import { HOTELS, type HotelCode } from './hotels';
import { darker, lighter, mix } from './parts/colour';
import {
  bed,
  bedsideLamp,
  curtain,
  floorLight,
  lampGlow,
  pendant,
  plant,
  sofa,
  tub,
  window,
} from './parts/furniture';
import { MOODS, type Mood, type MoodName } from './parts/moods';
import { box, disc, down, fade, oval, path, rect, round, stroke } from './parts/svg';
import { towerShape } from './parts/towers';

/**
 * A new layout needs an entry in two tables inside room, one for the window width and one for the
 * furniture.
 */
type Layout = 'king' | 'twin' | 'lounge' | 'bath';

interface RoomLook {
  readonly hotel: HotelCode;
  readonly layout: Layout;
  readonly mood: MoodName;
}

/** Two rooms of each hotel: a bedroom, and what makes the better room worth its price. */
export const ROOMS: readonly RoomLook[] = [
  { hotel: 'BNH', layout: 'king', mood: 'dusk' },
  { hotel: 'BNH', layout: 'twin', mood: 'day' },
  { hotel: 'AB', layout: 'king', mood: 'aqua' },
  { hotel: 'AB', layout: 'bath', mood: 'dawn' },
  { hotel: 'VG', layout: 'king', mood: 'night' },
  { hotel: 'VG', layout: 'lounge', mood: 'ember' },
  { hotel: 'TR', layout: 'twin', mood: 'violet' },
  { hotel: 'TR', layout: 'lounge', mood: 'dusk' },
  { hotel: 'MD', layout: 'king', mood: 'dawn' },
  { hotel: 'MD', layout: 'twin', mood: 'night' },
  { hotel: 'VCH', layout: 'king', mood: 'day' },
  { hotel: 'VCH', layout: 'bath', mood: 'dusk' },
];

/**
 * Here x is the middle and floor the bottom edge. The top lies 0.8 of the width above the floor,
 * which the bedside lamps rely on.
 */
function nightstand(x: number, floor: number, width: number, wood: string) {
  return (
    path(
      box(x - width / 2, floor - width * 0.8, width, width * 0.8, 3),
      down([0, lighter(wood, 0.14)], [1, darker(wood, 0.35)]),
    ) +
    stroke(
      `M${x - width * 0.4} ${floor - width * 0.42}h${width * 0.8}M${x - width * 0.08} ${floor - width * 0.58}h${width * 0.16}`,
      '#caa468',
      1.4,
    )
  );
}

function painting(x: number, y: number, width: number, hotel: HotelCode) {
  const { tower, colour, mood } = HOTELS[hotel];
  // For a width of 100 the picture is 72 high and the tower 52, standing on the lower edge with 20
  // of sky above. The frame is the larger gold rectangle beneath, showing 3 on each side.
  return (
    rect(x - 3, y - 3, width + 6, width * 0.72 + 6, '#caa468') +
    rect(x, y, width, width * 0.72, down(...MOODS[mood].sky)) +
    disc(x + width * 0.76, y + width * 0.2, width * 0.06, '#fff2d8') +
    towerShape(
      tower,
      { x: x + width * 0.42, foot: y + width * 0.72, width: width * 0.34, height: width * 0.52 },
      darker(colour, 0.35),
    )
  );
}

export function room(width: number, height: number, look: RoomLook): string {
  const mood: Mood = MOODS[look.mood];
  const { colour } = HOTELS[look.hotel];
  // Found by identity, so look has to be the very object from ROOMS; a copy would give -1 and the
  // seed 59. Reordering the list changes the pictures.
  const seed = ROOMS.indexOf(look) + 60;
  const evening = mood.stars;
  // The hotel colour tints the wall slightly, then an evening mood pulls it towards a dark plum
  // and a daytime one towards white.
  const wall = mix(mix('#efe3d8', colour, 0.16), evening ? '#4a3040' : '#ffffff', evening ? 0.42 : 0.2);
  const wood = mix('#7a4f3a', colour, 0.18);
  const skirting = height * 0.72;
  // Alternates along the list, so the two rooms of a hotel, being neighbours there, face opposite
  // ways.
  const mirrored = seed % 2 === 1;
  // One unit of a layout planned 900 wide. A picture 450 wide has u at 0.5, so a bed size of 330
  // becomes 165.
  const u = width / 900;
  const windowWidth = { king: 370, twin: 300, lounge: 640, bath: 520 }[look.layout] * u;
  // Lounge and bath windows are centred: 130 + 640 leaves 130 on the right. Bedroom windows keep
  // to one side, with the bed on the other: at 900 wide a king window spans 60 to 430 and the bed
  // centres on 610, or mirrored 470 to 840 and 290.
  const windowX =
    look.layout === 'lounge'
      ? 130 * u
      : look.layout === 'bath'
        ? 190 * u
        : mirrored
          ? width - windowWidth - 60 * u
          : 60 * u;
  const windowY = height * 0.1;
  // Ends above the skirting, higher in the bath. At a height of 600 that gives 354, or 324 for the
  // bath.
  const windowHeight = skirting - windowY - (look.layout === 'bath' ? height * 0.08 : height * 0.03);
  const bedX = mirrored ? 290 * u : width - 290 * u;

  // The wall and floor come first, then the window. The curtains follow it because they overlap
  // its sides by 18 units and reach 34 beyond. The floor lines fan out from the middle, 74 units
  // apart at the wall and 124 at the front edge, which gives the boards their depth.
  const shell =
    rect(0, 0, width, skirting, down([0, darker(wall, 0.12)], [0.5, wall], [1, lighter(wall, 0.1)])) +
    stroke(
      Array.from({ length: 14 }, (_, i) => `M${(i * width) / 13} 0V${skirting}`).join(''),
      darker(wall, 0.3),
      1,
      { opacity: 0.22 },
    ) +
    rect(0, skirting, width, height - skirting, down([0, darker(wood, 0.25)], [1, lighter(wood, 0.08)])) +
    stroke(
      Array.from(
        { length: 19 },
        (_, i) => `M${width / 2 + (i - 9) * 74 * u} ${skirting}L${width / 2 + (i - 9) * 124 * u} ${height}`,
      ).join(''),
      darker(wood, 0.5),
      1,
      { opacity: 0.35 },
    ) +
    rect(0, skirting - 7 * u, width, 7 * u, lighter(wall, 0.4)) +
    rect(0, 0, width, 16 * u, down([0, lighter(wall, 0.55)], [1, lighter(wall, 0.2)])) +
    window(
      windowX,
      windowY,
      windowWidth,
      windowHeight,
      mood,
      seed,
      look.layout === 'lounge' ? 5 : 3,
      darker(wood, 0.45),
      look.hotel === 'VG',
    ) +
    curtain(windowX - 34 * u, windowY - 14 * u, 52 * u, windowHeight + 32 * u, lighter(colour, 0.32)) +
    curtain(
      windowX + windowWidth - 18 * u,
      windowY - 14 * u,
      52 * u,
      windowHeight + 32 * u,
      lighter(colour, 0.32),
    ) +
    stroke(`M${windowX - 46 * u} ${windowY - 14 * u}h${windowWidth + 92 * u}`, '#caa468', 5 * u) +
    floorLight(windowX + 10 * u, skirting, windowWidth - 20 * u, height * 0.24, mood.glow);

  // Offsets and size are in layout units and are scaled here, so callers pass plain numbers. A
  // single bed gets a stand on either side, at 223.5 units for size 330; two beds share one
  // between them. The lamps sit 46 or 41 units up, just under the stands' heights of 46.4 and
  // 41.6, so they touch the top.
  const bedroom = (beds: readonly number[], size: number) =>
    painting(bedX - 60 * u, height * 0.16, 120 * u, look.hotel) +
    oval(bedX, height * 0.93, 330 * u, 46 * u, mix(colour, '#f4e9e0', 0.62)) +
    oval(bedX, height * 0.93, 305 * u, 38 * u, mix(colour, '#f4e9e0', 0.78)) +
    beds.map((offset) => bed(bedX + offset * u, height * 0.93, size * u, colour, wood)).join('') +
    (beds.length === 1
      ? [-1, 1]
          .map(
            (side) =>
              nightstand(bedX + side * (size * 0.55 + 42) * u, height * 0.83, 58 * u, wood) +
              bedsideLamp(bedX + side * (size * 0.55 + 42) * u, height * 0.83 - 46 * u, 84 * u),
          )
          .join('')
      : nightstand(bedX, height * 0.83, 52 * u, wood) + bedsideLamp(bedX, height * 0.83 - 41 * u, 84 * u));

  // Functions rather than finished strings, so just the chosen layout is drawn.
  const furniture = {
    king: () => bedroom([0], 330) + plant(mirrored ? width - 44 * u : 40 * u, height * 0.86, 170 * u),
    twin: () => bedroom([-138, 138], 212),
    lounge: () =>
      oval(width / 2, height * 0.93, 390 * u, 48 * u, mix(colour, '#f4e9e0', 0.7)) +
      sofa(width * 0.5, height * 0.89, 430 * u, colour) +
      pendant(width * 0.5, 0, 56 * u, 34 * u) +
      plant(70 * u, height * 0.88, 210 * u) +
      bedsideLamp(width - 76 * u, height * 0.87, 250 * u) +
      oval(width / 2, height * 0.925, 120 * u, 20 * u, lighter(wood, 0.25)) +
      oval(
        width / 2,
        height * 0.92,
        120 * u,
        20 * u,
        down([0, lighter(wood, 0.5)], [1, lighter(wood, 0.2)]),
      ) +
      disc(width / 2 - 36 * u, height * 0.905, 9 * u, '#fff7ec') +
      path(box(width / 2 + 10 * u, height * 0.895, 52 * u, 9 * u, 2), '#c8374f'),
    // The towels stack upwards from the top of the cabinet at 0.7 of the height: each is 15 units
    // high and starts where the one below ends.
    bath: () =>
      oval(width / 2, height * 0.92, 300 * u, 40 * u, mix(colour, '#f4e9e0', 0.75)) +
      tub(width / 2, height * 0.92, 400 * u) +
      plant(86 * u, height * 0.9, 230 * u) +
      pendant(width - 92 * u, 0, 130 * u, 26 * u) +
      path(
        box(width - 140 * u, height * 0.7, 96 * u, 110 * u, 4),
        down([0, lighter(wood, 0.2)], [1, darker(wood, 0.25)]),
      ) +
      [0, 1, 2]
        .map((i) =>
          path(
            box(width - 132 * u, height * 0.7 - (i + 1) * 15 * u, 80 * u, 15 * u, 6),
            down([0, '#ffffff'], [1, mix(colour, '#e8dcd8', 0.6)]),
          ),
        )
        .join(''),
  }[look.layout]();

  // The lamp glow lies under the furniture, so it brightens the shell alone. The vignette and the
  // mood's tint go over everything, and the window's glow comes last so that the vignette does not
  // dull it.
  return (
    shell +
    (evening ? lampGlow(width / 2, 0, 420 * u, '#ffdca0', 0.4) : '') +
    furniture +
    rect(0, 0, width, height, {
      stops: [
        [0.55, '#2a0f1c', 0],
        [1, '#2a0f1c', evening ? 0.42 : 0.2],
      ],
      circle: [0.5, 0.45, 0.75],
    }) +
    rect(0, 0, width, height, fade(mood.glow, 0.05, 0)) +
    disc(
      windowX + windowWidth / 2,
      windowY + windowHeight / 2,
      windowWidth * 0.8,
      round([0, mood.glow, 0.14], [1, mood.glow, 0]),
    )
  );
}
