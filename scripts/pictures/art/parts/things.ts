/*
 * Draws the objects and people of small scenes as SVG strings, from a round landscape backdrop to
 * a door. Pieces that turn or scale are built around a local origin and moved by a group
 * transform; the others compute their coordinates directly from x and a centre or foot line. Some
 * functions take ready markup to show inside or on top, and the coordinates it must use differ
 * between them. Parts are joined from back to front, so their order matters.
 */
import { palette } from '../../palette';
import { darker, lighter, mix } from './colour';
import { hills } from './landscape';
import type { Mood } from './moods';
import {
  across,
  blur,
  box,
  clip,
  diagonal,
  disc,
  down,
  group,
  n,
  oval,
  path,
  rect,
  round,
  shadow,
  stroke,
} from './svg';

/** The ground of every small scene: a pale round window onto the hills. */
export function spot(size: number, colour: string, ...content: string[]): string {
  // For size 100 the window has radius 44 around 50, which leaves a margin of 6 on each side.
  const r = size * 0.44;
  const c = size / 2;
  const pale = mix('#ffffff', colour, 0.16);
  // The sky is empty and the stars are off because this function paints its own backdrop. Near
  // hills take more of the colour than far ones, 46% against 24%.
  const mood: Mood = {
    sky: [],
    far: mix('#ffffff', colour, 0.24),
    near: mix('#ffffff', colour, 0.46),
    mist: '#ffffff',
    sun: '#ffffff',
    glow: '#ffffff',
    stars: false,
    lamps: '#ffffff',
  };
  // Two half circles, because a single arc that ends where it starts draws nothing.
  const outline = `M${n(c - r)} ${n(c)}a${n(r)} ${n(r)} 0 1 0 ${n(2 * r)} 0a${n(r)} ${n(r)} 0 1 0 ${n(-2 * r)} 0`;
  // The content is added after the clip and in the full square's coordinates, so it may stick out
  // over the edge of the circle.
  return (
    clip(
      outline,
      rect(0, 0, size, size, down([0, mix('#ffffff', colour, 0.07)], [1, pale])),
      disc(size * 0.7, size * 0.27, size * 0.07, '#ffffff', { opacity: 0.9 }),
      hills(size, size, mood, { seed: 4, first: 0.58, last: 0.82, layers: 3, rise: 0.18, misty: 0.5 }),
    ) + content.join('')
  );
}

/** A check mark in a disc, the sign that something is done. */
export function done(x: number, y: number, r: number, colour = '#2fa866'): string {
  // The coloured disc covers 0.84 of the white one, which leaves a white ring. For r = 100 the
  // tick goes from (-36, 3) through (-10, 30) to (40, -24), measured from the centre.
  return (
    shadow(r * 0.14, r * 0.1, 0.3, disc(x, y, r, '#ffffff')) +
    disc(x, y, r * 0.84, diagonal([0, lighter(colour, 0.22)], [1, darker(colour, 0.12)])) +
    stroke(
      `M${n(x - r * 0.36)} ${n(y + r * 0.03)}l${n(r * 0.26)} ${n(r * 0.27)}l${n(r * 0.5)} ${n(-r * 0.54)}`,
      '#ffffff',
      r * 0.17,
    )
  );
}

export function sparkle(x: number, y: number, r: number, colour: string): string {
  // Four points joined by curves that bend inwards. Each control point lies 0.16 r from the centre
  // on both axes; a smaller value makes the star thinner.
  return path(
    `M${n(x)} ${n(y - r)}q${n(r * 0.16)} ${n(r * 0.84)} ${n(r)} ${n(r)}q${n(-r * 0.84)} ${n(r * 0.16)} ${n(-r)} ${n(r)}q${n(-r * 0.16)} ${n(-r * 0.84)} ${n(-r)} ${n(-r)}q${n(r * 0.84)} ${n(-r * 0.16)} ${n(r)} ${n(-r)}z`,
    colour,
  );
}

export function phone(x: number, y: number, height: number, screen: string, turn = 0): string {
  const w = height * 0.5;
  // The display is inset by 2.5% of the height all round. `screen` is drawn from the corner of the
  // casing, not of the display: at height 400 the phone is 200 wide, and the visible part starts
  // at (10, 10) and measures 180 by 380.
  const inner = box(height * 0.025, height * 0.025, w - height * 0.05, height * 0.95, height * 0.05);
  // The last translate applies first and puts the middle on the origin, so the phone turns about
  // its centre, which lands on (x, y). The dark pill comes last to stay above the screen.
  return group(
    { transform: `translate(${n(x)} ${n(y)}) rotate(${n(turn)}) translate(${n(-w / 2)} ${n(-height / 2)})` },
    shadow(
      height * 0.035,
      height * 0.03,
      0.3,
      path(box(0, 0, w, height, height * 0.07), across([0, '#4a3440'], [0.5, '#2a1a24'], [1, '#4a3440'])),
    ),
    clip(inner, rect(0, 0, w, height, '#ffffff'), screen),
    path(box(w * 0.36, height * 0.045, w * 0.28, height * 0.022, 9), '#2a1a24'),
  );
}

export function card(x: number, y: number, width: number, colour: string, turn = 0, art = ''): string {
  const h = width * 0.63;
  const outline = box(0, 0, width, h, width * 0.06);
  // The shadowed body stays outside the clip, which would otherwise cut its shadow away. `art` is
  // measured from the card's top left corner; it is cut at the rounded corners and covers the
  // printed bars where they meet.
  return group(
    { transform: `translate(${n(x)} ${n(y)}) rotate(${n(turn)}) translate(${n(-width / 2)} ${n(-h / 2)})` },
    shadow(
      width * 0.03,
      width * 0.03,
      0.3,
      path(outline, diagonal([0, lighter(colour, 0.2)], [0.5, colour], [1, darker(colour, 0.3)])),
    ),
    clip(
      outline,
      path(
        `M0 ${n(h * 0.8)}Q${n(width * 0.25)} ${n(h * 0.5)} ${n(width * 0.5)} ${n(h * 0.74)}T${n(width)} ${n(h * 0.56)}V${n(h)}H0z`,
        '#ffffff',
        { opacity: 0.16 },
      ),
      rect(width * 0.09, h * 0.34, width * 0.14, h * 0.18, diagonal([0, '#ffe9b8'], [1, palette.deepGold]), {
        rx: 2,
      }),
      rect(width * 0.09, h * 0.68, width * 0.44, h * 0.07, '#ffffff', { rx: 2, opacity: 0.85 }),
      rect(width * 0.09, h * 0.81, width * 0.28, h * 0.05, '#ffffff', { rx: 1.5, opacity: 0.6 }),
      art,
    ),
  );
}

/** A closed padlock; `open` lifts its shackle. */
export function padlock(x: number, y: number, size: number, colour: string, open = 0): string {
  const s = size;
  // `open` scales the lift, while any value other than zero also shortens the right leg. With size
  // 100 and `open` at 1, that leg ends 38 above y, clear of the body, whose top is 4 above y. When
  // closed, both legs reach down to y and the body, painted later, hides their ends.
  return (
    group(
      { transform: `translate(0 ${n(-open * s * 0.16)})` },
      stroke(
        `M${n(x - s * 0.24)} ${n(y)}v${n(-s * 0.26)}a${n(s * 0.24)} ${n(s * 0.24)} 0 0 1 ${n(s * 0.48)} 0v${n(s * (open ? 0.04 : 0.26))}`,
        across([0, '#d8cdd2'], [0.5, '#8f8088'], [1, '#d8cdd2']),
        s * 0.1,
      ),
    ) +
    shadow(
      s * 0.05,
      s * 0.04,
      0.28,
      path(
        box(x - s * 0.4, y - s * 0.04, s * 0.8, s * 0.62, s * 0.12),
        diagonal([0, lighter(colour, 0.24)], [0.5, colour], [1, darker(colour, 0.28)]),
      ),
    ) +
    disc(x, y + s * 0.22, s * 0.085, '#ffffff') +
    path(
      `M${n(x - s * 0.04)} ${n(y + s * 0.24)}h${n(s * 0.08)}l${n(s * 0.03)} ${n(s * 0.17)}h${n(-s * 0.14)}z`,
      '#ffffff',
    )
  );
}

export function suitcase(x: number, foot: number, size: number, colour: string): string {
  const s = size;
  // The handle rises to 1.14 times the size, so a case of size 100 needs 114 above the foot. The
  // wheels are centred on the foot line and reach 5 below it.
  return (
    oval(x, foot + s * 0.04, s * 0.42, s * 0.05, '#14060f', { opacity: 0.2 }) +
    stroke(
      `M${n(x - s * 0.13)} ${n(foot - s * 0.86)}V${n(foot - s * 1.14)}h${n(s * 0.26)}V${n(foot - s * 0.86)}`,
      '#8f8088',
      s * 0.045,
    ) +
    path(
      box(x - s * 0.34, foot - s * 0.9, s * 0.68, s * 0.88, s * 0.1),
      across([0, darker(colour, 0.22)], [0.4, colour], [1, lighter(colour, 0.25)]),
    ) +
    stroke(
      [-0.2, -0.07, 0.07, 0.2].map((at) => `M${n(x + at * s)} ${n(foot - s * 0.8)}v${n(s * 0.68)}`).join(''),
      darker(colour, 0.3),
      s * 0.022,
      { opacity: 0.6 },
    ) +
    rect(x - s * 0.34, foot - s * 0.5, s * 0.68, s * 0.06, palette.gold) +
    disc(x - s * 0.24, foot, s * 0.05, '#3a2430') +
    disc(x + s * 0.24, foot, s * 0.05, '#3a2430')
  );
}

/** Staff or guest from the waist up, with a plain friendly face. */
export function bust(
  x: number,
  foot: number,
  size: number,
  look: { coat: string; hair: string; skin?: string; cap?: string; long?: boolean },
): string {
  const s = size;
  const skin = look.skin ?? '#f2c4a2';
  // The figure is drawn on a fixed scale of 100 units with its origin at the bottom centre. The
  // scale is rounded to two decimals, so size 33.4 is drawn as 33. Long hair comes first so that
  // it falls behind the coat and face, and the cap comes last to cover the hair. Parts that are
  // left out become empty strings, which add nothing.
  return group(
    { transform: `translate(${n(x)} ${n(foot)}) scale(${n(s / 100)})` },
    look.long ? path('M-19 -72C-22 -98 22 -98 19 -72L23 -40H-23z', look.hair) : '',
    path(
      'M-36 0V-24Q-36 -42 -14 -45L0 -38L14 -45Q36 -42 36 -24V0z',
      diagonal([0, lighter(look.coat, 0.18)], [1, darker(look.coat, 0.25)]),
    ),
    path('M-9 -47L0 -22L9 -47z', '#ffffff'),
    path('M-3 -38h6l2 14l-5 6l-5 -6z', palette.gold),
    rect(-6.5, -56, 13, 13, darker(skin, 0.1), { rx: 5 }),
    oval(0, -67, 14.5, 17, skin),
    path('M-15 -67C-18 -90 18 -90 15 -67C11 -77 4 -79 -4 -77C-9 -76 -13 -74 -15 -67z', look.hair),
    disc(-5.2, -66, 1.5, '#3a2430') + disc(5.2, -66, 1.5, '#3a2430'),
    stroke('M-4.500 -59.500q4.500 3.600 9 0', '#a84a4a', 1.5),
    look.cap
      ? path('M-12 -81L-10.500 -92H10.500L12 -81z', look.cap) +
          rect(-12.5, -83.5, 25, 3.4, palette.gold, { rx: 1 })
      : '',
  );
}

/** A reception bell. */
export function bell(x: number, foot: number, size: number): string {
  const s = size;
  // At size 100 the dome spans 12 to 54 above the foot. The base is 13 high and painted after it,
  // so the two overlap by 1 and no gap shows. The knob sits on the dome's top edge.
  return (
    path(
      `M${n(x - s * 0.42)} ${n(foot - s * 0.12)}a${n(s * 0.42)} ${n(s * 0.42)} 0 0 1 ${n(s * 0.84)} 0z`,
      across([0, '#a9783a'], [0.4, '#ffe7b0'], [1, '#b98243']),
    ) +
    rect(x - s * 0.5, foot - s * 0.13, s, s * 0.13, '#5a2e3c', { rx: s * 0.04 }) +
    disc(x, foot - s * 0.56, s * 0.06, palette.deepGold)
  );
}

/** A front desk with a lit panel behind it. */
export function desk(x: number, foot: number, width: number, colour: string, emblem = ''): string {
  const h = width * 0.32;
  // The seven panels are spaced by 0.131 of the width and are 0.114 wide, so they run evenly from
  // -0.45 to 0.45. The counter top overlaps the front slightly to hide the join. `emblem` goes on
  // last and uses the caller's coordinates.
  return (
    oval(x, foot + 2, width * 0.54, h * 0.12, '#14060f', { opacity: 0.2 }) +
    path(
      box(x - width * 0.48, foot - h, width * 0.96, h, 4),
      across([0, darker(colour, 0.35)], [0.5, colour], [1, darker(colour, 0.35)]),
    ) +
    Array.from({ length: 7 }, (_, i) =>
      rect(
        x - width * 0.45 + i * width * 0.131,
        foot - h * 0.84,
        width * 0.114,
        h * 0.72,
        lighter(colour, 0.12),
        { rx: 2, opacity: 0.45 },
      ),
    ).join('') +
    rect(
      x - width * 0.52,
      foot - h * 1.12,
      width * 1.04,
      h * 0.17,
      across([0, palette.deepGold], [0.4, '#fff0cf'], [1, palette.deepGold]),
      { rx: 2 },
    ) +
    emblem
  );
}

export function kiosk(x: number, foot: number, height: number, colour: string, screen: string): string {
  const w = height * 0.36;
  const top = foot - height;
  // The stand reaches up to half the height, but the housing covers the upper 0.6, so the join
  // stays hidden. `screen` starts at the corner of the display itself, without an inset as on the
  // phone. At height 200 it has 67.68 by 88 to fill.
  return (
    oval(x, foot, w * 0.74, height * 0.03, '#14060f', { opacity: 0.25 }) +
    path(
      `M${n(x - w * 0.26)} ${n(foot)}L${n(x - w * 0.2)} ${n(top + height * 0.5)}h${n(w * 0.4)}L${n(x + w * 0.26)} ${n(foot)}z`,
      across([0, '#cbbfc4'], [0.5, '#ffffff'], [1, '#b5a7ad']),
    ) +
    rect(x - w * 0.5, foot - height * 0.03, w, height * 0.035, darker(colour, 0.3), { rx: 3 }) +
    shadow(
      3,
      2,
      0.25,
      path(
        box(x - w * 0.56, top, w * 1.12, height * 0.6, height * 0.045),
        diagonal([0, lighter(colour, 0.2)], [1, darker(colour, 0.25)]),
      ),
    ) +
    group(
      { transform: `translate(${n(x - w * 0.47)} ${n(top + height * 0.04)})` },
      clip(box(0, 0, w * 0.94, height * 0.44, 4), rect(0, 0, w * 0.94, height * 0.44, '#ffffff'), screen),
    ) +
    rect(x - w * 0.22, top + height * 0.52, w * 0.44, height * 0.022, '#2a1a24', { rx: 2 })
  );
}

export function door(
  x: number,
  foot: number,
  height: number,
  colour: string,
  ajar: boolean,
  frame = palette.gold,
): string {
  const w = height * 0.5;
  const top = foot - height;
  // The ajar leaf hangs on the left edge. At height 200 its free edge stands 12 right of x,
  // starting 14 below the top and ending 10 below the foot, so it seems to swing towards the
  // viewer.
  const leaf = ajar
    ? `M${n(x - w / 2)} ${n(top)}L${n(x + w * 0.12)} ${n(top + height * 0.07)}V${n(foot + height * 0.05)}L${n(x - w / 2)} ${n(foot)}z`
    : box(x - w / 2, top, w, height);
  // The frame is a full rectangle, and the opening or the closed leaf covers its inside, leaving a
  // border of 0.08 w at the sides and top. When ajar, the lit opening and the light on the floor
  // must come before the leaf, which stands in front of them. The handle and the small lamp move
  // with the leaf, and the lamp is green when ajar and red when closed.
  return (
    rect(
      x - w * 0.58,
      top - w * 0.08,
      w * 1.16,
      height + w * 0.08,
      across([0, darker(frame, 0.15)], [0.5, lighter(frame, 0.3)], [1, darker(frame, 0.15)]),
    ) +
    (ajar
      ? rect(x - w / 2, top, w, height, down([0, '#fff3d2'], [1, '#ffd58c'])) +
        blur(
          6,
          path(`M${n(x)} ${n(foot)}h${n(w / 2)}l${n(w * 0.3)} ${n(w * 0.32)}h${n(-w * 0.9)}z`, '#ffe2a0', {
            opacity: 0.7,
          }),
        )
      : '') +
    path(leaf, across([0, darker(colour, 0.2)], [1, lighter(colour, 0.14)])) +
    (ajar
      ? ''
      : path(box(x - w * 0.36, top + height * 0.08, w * 0.72, height * 0.34, 3), darker(colour, 0.14)) +
        path(box(x - w * 0.36, top + height * 0.52, w * 0.72, height * 0.38, 3), darker(colour, 0.14))) +
    stroke(
      `M${n(x + w * (ajar ? -0.02 : 0.3))} ${n(top + height * 0.5)}h${n(-w * 0.13)}`,
      '#ffe7b0',
      w * 0.055,
    ) +
    disc(x + w * (ajar ? -0.02 : 0.34), top + height * 0.44, w * 0.035, ajar ? '#5ee08a' : '#ff5d6c') +
    (ajar ? '' : disc(x, top + height * 0.2, w * 0.05, round([0, '#ffffff'], [1, palette.gold])))
  );
}
