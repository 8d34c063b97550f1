/*
 * Builds the lit parts of a stage scene as strings of SVG markup: light, curtains, floor and
 * scattered specks. Each function works out its geometry from the sizes it is given and hands it
 * to the shape helpers, which format it and attach any gradient. SVG paints in document order, so
 * the order in which pieces are joined decides what covers what. The two scattering functions
 * build their own generator from the seed and draw from it in a fixed order.
 */
import { palette } from '../../palette';
import { darker, lighter } from './colour';
import { between, seeded } from './random';
import { across, blur, disc, down, fade, group, n, oval, path, rect, round } from './svg';

/** A beam from a lamp; its foot is a pool of light on the floor. */
export function beam(
  x: number,
  y: number,
  toX: number,
  toY: number,
  spread: number,
  colour: string,
  opacity = 0.5,
): string {
  // The cone is 6 units wide at the lamp and twice `spread` at the far end. At the default opacity
  // its stops are 0.65, 0.35 and 0.06. The disc is centred on the lamp and stays outside the blur,
  // so the source looks sharper than the light it throws.
  return (
    blur(
      spread * 0.045,
      path(
        `M${n(x - 3)} ${n(y)}L${n(x + 3)} ${n(y)}L${n(toX + spread)} ${n(toY)}L${n(toX - spread)} ${n(toY)}z`,
        down(
          [0, lighter(colour, 0.5), opacity * 1.3],
          [0.3, colour, opacity * 0.7],
          [1, colour, opacity * 0.12],
        ),
      ),
    ) + disc(x, y, spread * 0.2, round([0, '#fff', 0.95], [0.25, lighter(colour, 0.6), 0.5], [1, colour, 0]))
  );
}

export const pool = (x: number, y: number, rx: number, colour: string, opacity = 0.8) =>
  oval(
    x,
    y,
    rx,
    rx * 0.2,
    round([0, lighter(colour, 0.65), opacity], [0.6, colour, opacity * 0.45], [1, colour, 0]),
  );

/** Drapes on both sides and a swag across the top. */
export function drapes(width: number, height: number, reach: number, colour: string): string {
  const folds = 7;
  // Both sides use the same folds; the mirrored one maps x to width - x. An undefined transform is
  // dropped from the tag.
  const side = (flip: boolean) =>
    group(
      { transform: flip ? `translate(${n(width)} 0) scale(-1 1)` : undefined },
      ...Array.from({ length: folds }, (_, i) => {
        const w = reach / folds;
        const pull = 1 - i / folds;
        // A fold narrows to 60% at the hem. With reach 140, the last fold runs from 120 to 141 at
        // the top and 71 to 84 at the bottom. The extra unit closes seams, and the reversal paints
        // outer folds over inner ones.
        return path(
          `M${n(i * w)} 0h${n(w + 1)}C${n((i + 1) * w + 1)} ${n(height * 0.4)} ${n((i + 1) * w * 0.55)} ${n(height * 0.62)} ${n((i + 1) * w * 0.6)} ${n(height)}H${n(i * w * 0.6 - 1)}C${n(i * w * 0.55 - 1)} ${n(height * 0.62)} ${n(i * w)} ${n(height * 0.4)} ${n(i * w)} 0z`,
          across(
            [0, darker(colour, 0.55)],
            [0.5, lighter(colour, 0.05 + pull * 0.05)],
            [1, darker(colour, 0.4)],
          ),
        );
      }).reverse(),
    );
  const swags = 6;
  const w = width / swags;
  const top = Array.from(
    { length: swags },
    (_, i) =>
      path(
        `M${n(i * w - 2)} 0h${n(w + 4)}v${n(height * 0.05)}Q${n(i * w + w / 2)} ${n(height * 0.2)} ${n(i * w - 2)} ${n(height * 0.05)}z`,
        down([0, darker(colour, 0.5)], [0.7, colour], [1, lighter(colour, 0.18)]),
      ) +
      path(
        `M${n(i * w - 2)} ${n(height * 0.05)}Q${n(i * w + w / 2)} ${n(height * 0.2)} ${n(i * w + w + 2)} ${n(height * 0.05)}v4Q${n(i * w + w / 2)} ${n(height * 0.2 + 8)} ${n(i * w - 2)} ${n(height * 0.05 + 4)}z`,
        palette.gold,
      ),
  ).join('');
  return side(false) + side(true) + top;
}

export function boards(width: number, y: number, height: number, colour: string): string {
  // Spacing doubles from back edge to front, which gives the perspective: at width 1000 the line
  // for i = 11 runs from 560 to 620.
  const lines = Array.from(
    { length: 21 },
    (_, i) =>
      `M${n(width / 2 + (i - 10) * width * 0.06)} ${n(y)}L${n(width / 2 + (i - 10) * width * 0.12)} ${n(y + height)}h1.4L${n(width / 2 + (i - 10) * width * 0.06 + 0.8)} ${n(y)}z`,
  ).join('');
  return (
    rect(0, y, width, height, down([0, lighter(colour, 0.12)], [1, darker(colour, 0.5)])) +
    path(lines, darker(colour, 0.7), { opacity: 0.5 })
  );
}

/** Soft coloured points of light, as a lens draws them out of focus. */
export function bokeh(
  width: number,
  height: number,
  colours: readonly string[],
  count: number,
  seed: number,
  top = 0,
  size = 1,
): string {
  const random = seeded(seed);
  let out = '';
  for (let i = 0; i < count; i += 1) {
    // Colours repeat in turn, so the list must not be empty when `count` is above zero.
    const colour = colours[i % colours.length] as string;
    const r = between(random, 4, 20) * size;
    out += disc(
      random() * width,
      top + random() * height,
      r,
      {
        stops: [
          [0, colour, 0.28],
          [0.82, colour, 0.4],
          [0.95, lighter(colour, 0.4), 0.55],
          [1, colour, 0],
        ],
        circle: [0.5, 0.5, 0.5],
      },
      { opacity: between(random, 0.3, 0.9) },
    );
  }
  return out;
}

export function confetti(
  width: number,
  height: number,
  colours: readonly string[],
  count: number,
  seed: number,
): string {
  const random = seeded(seed);
  let out = '';
  for (let i = 0; i < count; i += 1) {
    // Kept in variables because the rotation must turn about the same corner.
    const x = random() * width;
    const y = random() * height;
    out += rect(x, y, between(random, 2, 6), between(random, 2, 9), colours[i % colours.length] as string, {
      transform: `rotate(${n(random() * 180)} ${n(x)} ${n(y)})`,
      opacity: between(random, 0.5, 1),
    });
  }
  return out;
}

/**
 * The extra 20 units on each side push the blurred ends outwards.
 */
export const haze = (width: number, y: number, height: number, colour: string, opacity: number) =>
  blur(height * 0.14, rect(-20, y, width + 40, height, fade(colour, opacity, 0)));
