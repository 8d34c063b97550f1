/*
 * Composes the app's large background pictures as SVG from shared parts such as skies, ridges,
 * ropes and cabins. Each entry of the exported table is a function, so a picture is drawn only
 * when asked for. Parts are joined as strings in painting order: what comes later covers what came
 * before, and veils or shades therefore follow the scene they soften. Most sizes are shares of the
 * width and height, and the fixed seeds belong to single pictures.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { lettering } from '../lettering';
import { palette } from '../palette';
import { gondola, rope, ropePoint } from './parts/cablecar';
import { lighter, mix } from './parts/colour';
import { cloud, cloudSea, mist, ridge, sky, sun, vista } from './parts/landscape';
import { MOODS, type Mood } from './parts/moods';
import { ferrisWheel } from './parts/rides';
import { beam, bokeh } from './parts/stage';
import { diagonal, disc, down, fade, group, path, rect, round, shadow } from './parts/svg';
import { resortScene } from './resort';

const PHONE = { width: 390, height: 844 };

/**
 * The shift to the right is half the letter spacing, 0.14 against 0.28 of the size: 3.78 and 7.56
 * at size 27. Change the two together.
 */
const wordmark = (x: number, y: number, size: number, fill: string) =>
  lettering('VALMORA', {
    x: x + size * 0.14,
    y,
    size,
    fill,
    weight: 'medium',
    anchor: 'middle',
    letterSpacing: size * 0.28,
  });

function splashScreen(): Drawing {
  // The glow goes behind the brand mark to lift it off the scene, and the shade over the lowest
  // 14% comes last, so that it darkens whatever stands there.
  const { width, height } = PHONE;
  return {
    ...PHONE,
    densities: [2, 3],
    svg:
      resortScene(width, height, 0.72, 205) +
      disc(width / 2, height * 0.3, 190, round([0, '#ff6a6a', 0.32], [1, '#ff6a6a', 0])) +
      shadow(8, 3, 0.4, brandMark(width / 2, height * 0.27, 108, palette.white, palette.gold)) +
      wordmark(width / 2, height * 0.395, 27, palette.white) +
      rect(0, height * 0.86, width, height * 0.14, fade('#17051a', 0, 0.75)),
  };
}

/** Quiet ranges that leave the whole page to white or gold text and glass cards. */
function quietPage(mood: Mood, seed: number, veil: string, strength: number): Drawing {
  // The veil is thinnest at the top. A strength of 0.24 gives 0.12 there, 0.24 in the middle and
  // 0.192 at the foot. The glow is painted after it, so the veil doesn't dull it.
  const { width, height } = PHONE;
  return {
    ...PHONE,
    svg:
      vista(width, height, mood, {
        seed,
        first: 0.6,
        last: 0.92,
        layers: 5,
        rise: 0.13,
        sunAt: [0.78, 0.2, 0],
      }) +
      rect(
        0,
        0,
        width,
        height,
        down([0, veil, strength * 0.5], [0.5, veil, strength], [1, veil, strength * 0.8]),
      ) +
      // Only the sun's glow: a disc would stand behind words and buttons.
      disc(
        width * 0.8,
        height * 0.47,
        170,
        round([0, mood.glow, 0.26], [0.4, mood.glow, 0.1], [1, mood.glow, 0]),
      ),
  };
}

function hero(width: number, height: number): string {
  const mood = MOODS.ember;
  return (
    resortScene(width, height, 0.8, height * 0.56) +
    ferrisWheel(width * 0.93, height * 0.62, height * 0.17, height * 0.84, '#ffe9dc', 6, 12) +
    rect(0, height * 0.75, width, height * 0.25, fade(mood.near, 0, 0.4))
  );
}

/** A pale sheet with ridges along its foot; dark text reads well anywhere on it. */
function paper(width: number, height: number, tint: string, rise: number, seed: number): string {
  // The ridges go from back to front, each lower and stronger in tint. On a sheet 60 high with a
  // rise of 30 they lie at 28.5, 38.4 and 48.3. White goes first, as the ridges cover only the
  // foot.
  return (
    rect(0, 0, width, height, '#ffffff') +
    [0.34, 0.6, 1]
      .map((depth, i) =>
        ridge(
          { y: height - rise * (1.05 - i * 0.33), rise: rise * 0.42, seed: seed + i * 3, hills: 2.2 },
          width,
          height + 2,
          mix('#ffffff', tint, depth * 0.5),
          mix('#ffffff', tint, depth * 0.22),
        ),
      )
      .join('')
  );
}

function bookingBar(): Drawing {
  const [width, height] = [390, 82];
  const middle = width / 2;
  // A flat edge at 20 with a hump up to 2 in the middle. At a width of 390 it leaves the edge at
  // 133, peaks at 195 and returns at 257. S mirrors the control point before it, 153 to 237, so
  // both halves match; move the numbers in pairs.
  const d = `M0 20H${middle - 62}C${middle - 44} 20 ${middle - 42} 2 ${middle} 2S${middle + 44} 20 ${middle + 62} 20H${width}V${height}H0z`;
  return {
    width,
    height,
    svg: shadow(4, -1.5, 0.16, path(d, palette.white)) + path(d, down([0, '#ffffff'], [1, '#fbf7f8'])),
  };
}

function redPanel(): string {
  // The same size stands in splashRedBottom, and the two must stay equal or the panel is cut off
  // or leaves a gap.
  const [width, height] = [390, 262];
  return (
    rect(0, 0, width, height, diagonal([0, lighter(palette.red, 0.06)], [0.6, palette.red], [1, '#c4002e'])) +
    [0, 1, 2]
      .map((i) =>
        group(
          { opacity: 0.2 + i * 0.1 },
          ridge(
            { y: height * (0.76 + i * 0.1), rise: 26, seed: 31 + i * 4, hills: 2.3 },
            width,
            height + 2,
            '#b8002b',
            palette.deepRed,
          ),
        ),
      )
      .join('')
  );
}

/**
 * Hands its size to the drawing as well, so the picture and what is drawn in it can't differ.
 * Without a size it fills a phone.
 */
const page = (
  draw: (width: number, height: number) => string,
  width = PHONE.width,
  height = PHONE.height,
): Drawing => ({ width, height, svg: draw(width, height) });

const PINK = '#f7dfe5';

export const drawings: Drawings = {
  splashScreen,
  loginBg: () => quietPage(MOODS.ember, 3, '#2a0618', 0.24),
  // The spread comes first, so that the darker sky and far colour replace those of the mood while
  // its other colours stay. MOODS itself is not changed.
  secondBG: () =>
    quietPage(
      {
        ...MOODS.ember,
        sky: [
          [0, '#1d0820'],
          [0.5, '#4a1130'],
          [1, '#9c2f42'],
        ],
        far: '#8a3448',
      },
      8,
      '#1d0820',
      0.42,
    ),
  // The densities are added outside, because page gives only a size and a drawing.
  valmoraSplash: () => ({ ...page((w, h) => resortScene(w, h, 0.8, 240), 390, 633), densities: [2, 3] }),
  splashRedBottom: () => ({ width: 390, height: 262, svg: redPanel() }),
  bgTop: () => ({ ...page(hero, 390, 225), densities: [2, 3] }),
  myTripsImage: () =>
    page(
      (w, h) => {
        // The rope and both cabins take the same line, so the cabins stay on the rope when it is
        // moved. It runs from -20 to 410 on a width of 390, which keeps its ends out of sight.
        const line = [-20, h * 0.92, w + 20, h * 0.3, 18] as const;
        return (
          vista(w, h, MOODS.ember, {
            seed: 24,
            first: 0.62,
            last: 0.95,
            layers: 4,
            rise: 0.22,
            // Between the page’s title and its refresh button.
            sunAt: [0.62, 0.24, 0.04],
          }) +
          rope(...line, '#3a1028', 1.3) +
          gondola(...ropePoint(...line, 0.72), 44, palette.red) +
          gondola(...ropePoint(...line, 0.93), 26, palette.gold) +
          rect(0, 0, w, h, fade('#2a0618', 0.42, 0))
        );
      },
      390,
      220,
    ),
  // Shares the tint, the width and seed 12 with the expanded tab below, which differs only in rise
  // and height. Change the shared values in both.
  profileTab: () => page((w, h) => paper(w, h, PINK, 30, 12), 351, 60),
  expandProfileTab: () => page((w, h) => paper(w, h, PINK, 70, 12), 351, 420),
  profileBg: () => page((w, h) => paper(w, h, PINK, 210, 15)),
  'appBackground.default': () => page((w, h) => paper(w, h, '#f3e6e9', 120, 18)),
  'digitalKey.background': () =>
    page(
      (w, h) =>
        vista(w, h, MOODS.dawn, {
          seed: 36,
          first: 0.62,
          last: 0.97,
          layers: 5,
          rise: 0.11,
          // Nowhere to be seen: on low phones it would stand behind the title.
          sunAt: [0.2, 0.16, 0],
        }) + rect(0, 0, w, h, '#ffffff', { opacity: 0.34 }),
    ),
  bookingBottomNav: bookingBar,
  splashBg: () => page((w, h) => resortScene(w, h, 0.78, 190, MOODS.dusk)),
  // The two beams mirror each other: one goes from 39 to 351 and the other from 351 to 39, so they
  // cross in the middle of the page. The lights are painted last, over the beams.
  videoBG: () =>
    page(
      (w, h) =>
        rect(0, 0, w, h, down([0, '#140713'], [1, '#3a1028'])) +
        [0.1, 0.9].map((at) => beam(w * at, 0, w * (1 - at), h * 0.7, 90, palette.red, 0.4)).join('') +
        bokeh(w, h, [palette.red, palette.gold], 26, 6),
    ),
  // Greys only. The ridges lie at 96, 118.4 and 140.8 of 160, and their mix goes 0, 1/3, 2/3, so
  // the darker grey is never fully reached.
  disabledBackground: () =>
    page(
      (w, h) =>
        rect(0, 0, w, h, '#ececee') +
        [0, 1, 2]
          .map((i) =>
            ridge(
              { y: h * (0.6 + i * 0.14), rise: h * 0.14, seed: 20 + i, hills: 2 },
              w,
              h + 2,
              mix('#e2e2e5', '#c9c9ce', i / 3),
              '#dcdce0',
            ),
          )
          .join(''),
      351,
      160,
    ),
  onboardingBackground: () =>
    page((w, h) =>
      vista(w, h, MOODS.dawn, {
        seed: 40,
        first: 0.66,
        last: 0.94,
        layers: 5,
        rise: 0.12,
        sunAt: [0.5, 0.3, 0.022],
      }),
    ),
  // The mist is painted before the clouds, so it softens the sky and the sun but leaves the clouds
  // clear.
  skyBG: () =>
    page(
      (w, h) =>
        sky(w, h, MOODS.day) +
        sun(w * 0.76, h * 0.15, 18, MOODS.day) +
        mist(w, 0, h, '#ffffff', 0.7, 4) +
        cloud(20, h * 0.32, 190, '#ffffff') +
        cloud(210, h * 0.52, 230, '#ffffff') +
        cloud(-60, h * 0.7, 250, '#ffffff') +
        cloudSea(w, h * 0.82, h * 0.2, '#ffffff', 6),
    ),
  // The same sky without a sun or clouds; a white glow that fades to nothing stands where they
  // would draw the eye.
  blurSkyBG: () =>
    page(
      (w, h) =>
        sky(w, h, MOODS.day) +
        mist(w, -h * 0.1, h * 1.2, '#ffffff', 0.9, 7) +
        disc(w * 0.7, h * 0.2, 220, round([0, '#ffffff', 0.8], [1, '#ffffff', 0])),
    ),
  waitingRoomBG: () =>
    page((w, h) =>
      vista(w, h, MOODS.night, {
        seed: 51,
        first: 0.66,
        last: 0.95,
        layers: 5,
        rise: 0.12,
        sunAt: [0.5, 0.24, 0.028],
      }),
    ),
  serinVantrelImage: () =>
    page(
      (w, h) => {
        // One line again for the rope and its cabins. The small cabin is painted before the large
        // one, which therefore stays in front, and the sea of clouds lies behind both.
        const line = [-30, h * 0.62, w + 30, h * 0.08, 24] as const;
        return (
          vista(w, h, MOODS.aqua, { seed: 58, first: 0.55, last: 0.93, layers: 5, sunAt: [0.2, 0.22] }) +
          cloudSea(w, h * 0.74, h * 0.2, '#ffffff', 8) +
          rope(...line, '#04242e', 1.6) +
          gondola(...ropePoint(...line, 0.84), 34, palette.gold) +
          gondola(...ropePoint(...line, 0.42), 92, palette.red)
        );
      },
      390,
      240,
    ),
};
