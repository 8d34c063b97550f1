/*
 * Draws short looping films as SVG, one picture for each moment, and joins them into animated
 * GIFs. A scene is a plain function of a time between 0 and 1, and film samples it evenly, has
 * frame turn each sample into pixels and hands them to sharp in order. Scenes keep no state
 * between frames, so they can be drawn side by side. Each must look the same at 1 as at 0, or the
 * loop jumps. One moment of the door scene also serves as a still drawing.
 */
import sharp from 'sharp';
import { brandMark } from '../brandMark';
import { type Animations, type Drawings, svgDocument } from '../drawing';
import { palette } from '../palette';
import { gondola, ropePoint } from './parts/cablecar';
import { darker, lighter, mix } from './parts/colour';
import { box, diagonal, disc, group, n, path, rect, stroke } from './parts/svg';
import { suitcase } from './parts/things';

const { red, deepRed, gold } = palette;

/** GIF knows no half-transparent pixels, so soft edges are blended with the white of the pages. */
async function frame(width: number, height: number, scale: number, svg: string): Promise<Buffer> {
  const { data, info } = await sharp(Buffer.from(svgDocument({ width, height, svg }, scale)))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Four bytes a pixel: red, green, blue, alpha. A black pixel with alpha 128 becomes grey 127,
  // since 255 × (1 - 128/255) = 127.
  for (let i = 0; i < data.length; i += 4) {
    const alpha = (data[i + 3] as number) / 255;
    for (let c = 0; c < 3; c += 1)
      data[i + c] = Math.round((data[i + c] as number) * alpha + 255 * (1 - alpha));
    // Alpha bytes up to 7 turn clear and those from 8 on turn solid, as 0.03 × 255 = 7.65.
    data[i + 3] = alpha > 0.03 ? 255 : 0;
  }
  // Encoded as PNG, so that each picture brings its own size to the join.
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } })
    .png()
    .toBuffer();
}

interface Film {
  readonly width: number;
  readonly height: number;
  readonly scale: number;
  readonly frames: number;
  /** Milliseconds a frame. */
  readonly pace: number;
  /** The picture at a moment between 0 and 1; 1 meets 0 again. */
  readonly at: (time: number) => string;
}

const film =
  ({ width, height, scale, frames, pace, at }: Film) =>
  async (): Promise<Buffer> => {
    // Of 24 frames the last one shows 23/24. Time 1 is left out because it equals 0 and would hold
    // that picture twice. Promise.all keeps the order of the frames.
    const pictures = await Promise.all(
      Array.from({ length: frames }, (_, i) => frame(width, height, scale, at(i / frames))),
    );
    // One delay for each frame, and loop 0 repeats for ever. 24 frames of 50 ms make a round of
    // 1.2 seconds.
    return sharp(pictures, { join: { animated: true } })
      .gif({
        delay: Array(frames).fill(pace),
        loop: 0,
        colours: 64,
        effort: 10,
        dither: 0,
        interFrameMaxError: 4,
      })
      .toBuffer();
  };

/**
 * Flat at both ends, so movements start and stop gently: 0.25 gives 0.156, 0.5 gives 0.5.
 */
const ease = (t: number) => t * t * (3 - 2 * t);
/** 0 before `from`, 1 after `to`, a soft change between. */
const during = (time: number, from: number, to: number) =>
  ease(Math.min(1, Math.max(0, (time - from) / (to - from))));

/** A light runs around the brand mark, from cabin to cabin of a wheel. */
function loader(time: number): string {
  const [cx, cy, r, cabins] = [100, 75, 54, 12];
  const lights = Array.from({ length: cabins }, (_, i) => {
    const angle = (i / cabins) * Math.PI * 2 - Math.PI / 2;
    // The share of a round since the light passed this cabin. At time 0.25 cabin 3 gets 0 and
    // glows fully, cabin 2 gets 0.083 and cabin 4, still to come, 0.917. Adding 1 keeps the
    // remainder from going negative.
    const behind = (time - i / cabins + 1) % 1;
    const glow = (1 - behind) ** 1.7;
    return disc(
      cx + Math.cos(angle) * r,
      cy + Math.sin(angle) * r,
      3 + glow * 4.6,
      mix('#ffffff', red, 0.2 + glow * 0.8),
    );
  });
  return lights.join('') + brandMark(cx, cy + 1, 48 + Math.sin(time * Math.PI * 2) * 2.4, red, gold);
}

/** The card meets the lock, its light turns green, the handle goes down and the door opens. */
function doorLock(time: number): string {
  // Each value is a rise times a fall, and all are back at 0 by 0.99, so the film closes. The
  // windows set the story's order: the light turns after the card is near, and the door opens once
  // the handle is down.
  const near = during(time, 0.02, 0.24) * (1 - during(time, 0.42, 0.56));
  const green = during(time, 0.26, 0.32) * (1 - during(time, 0.94, 0.99));
  const press = during(time, 0.38, 0.5) * (1 - during(time, 0.78, 0.88));
  const open = during(time, 0.5, 0.68) * (1 - during(time, 0.82, 0.96));
  const light = mix('#ff5d6c', '#35c46f', green);
  const edge = 152 - open * 34;
  return (
    rect(30, 14, 140, 172, diagonal([0, lighter(gold, 0.35)], [1, palette.deepGold]), { rx: 5 }) +
    rect(40, 24, 120, 162, '#fff0c4') +
    path(
      `M40 24L${n(edge + 8)} ${n(24 + open * 11)}V${n(186 - open * 2)}H40z`,
      diagonal([0, lighter(red, 0.1)], [1, deepRed]),
    ) +
    path(
      `M54 42L${n(edge - 48)} ${n(42 + open * 5)}V88H54zM54 108H${n(edge - 48)}V170H54z`,
      darker(red, 0.3),
      { opacity: 0.5 },
    ) +
    group(
      { transform: `translate(${n(edge - 20)} 62)` },
      path(box(-15, 0, 30, 88, 9), diagonal([0, '#ffffff'], [1, '#bfb2b8'])) +
        disc(0, 16, 11, mix('#ffffff', light, 0.3)) +
        disc(0, 16, 6.5, light) +
        group(
          { transform: `translate(0 50) rotate(${n(-press * 32)})` },
          path(box(-50, -6, 56, 12, 6), diagonal([0, '#f3e9ed'], [1, '#8f8088'])),
          disc(0, 0, 9, '#d8cdd2'),
        ) +
        disc(0, 75, 3.4, '#7a6c74'),
    ) +
    group(
      {
        transform: `translate(${n(196 - near * 62)} ${n(96 - near * 14)}) rotate(${n(14 - near * 14)})`,
        opacity: near > 0.04 ? 1 : 0,
      },
      path(box(0, -30, 40, 62, 6), diagonal([0, '#4a1a3a'], [1, '#1d0820'])) +
        path(box(3, -26, 34, 54, 3), '#ffffff') +
        brandMark(20, 0, 22, red, gold),
    )
  );
}

/** A suitcase rolls while a cabin passes over it. */
function tripsLoader(time: number): string {
  const line = [-6, 14, 54, 8, 5] as const;
  const sway = Math.sin(time * Math.PI * 4);
  return (
    stroke('M-2 13.500Q24 17 50 8', '#8f8088', 1) +
    gondola(...ropePoint(...line, time * 1.3 - 0.15), 15, gold) +
    group({ transform: `rotate(${n(sway * 5)} 24 46)` }, suitcase(24, 44, 25, red)) +
    [0, 1, 2]
      .map((i) => {
        // The dashes start at 46, 30 and 14. One round moves them by 32, two gaps of 16, so they
        // end at 14, 46 and 30: the same picture, and no jump.
        const x = 46 - ((time * 32 + i * 16) % 48);
        return stroke(`M${n(x)} 46.800h5`, mix('#ffffff', red, 0.5), 1.3);
      })
      .join('')
  );
}

/**
 * At 0.72 the card has gone, the light is green, the handle is down and the door is fully open.
 */
export const drawings: Drawings = {
  // Where the film of the lock stands once the door is open.
  doorUnlock: () => ({ width: 200, height: 200, svg: doorLock(0.72) }),
};

export const animations: Animations = {
  'animated.loaderRed': film({ width: 200, height: 150, scale: 2, frames: 24, pace: 50, at: loader }),
  'animated.doorLock': film({ width: 200, height: 200, scale: 1.2, frames: 36, pace: 85, at: doorLock }),
  'animated.myTripsLoader': film({ width: 48, height: 48, scale: 2, frames: 24, pace: 70, at: tripsLoader }),
};
