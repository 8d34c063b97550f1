/** The few SVG elements that all drawings are made of. Gradients travel with the shape that they fill. */

export type Stop = readonly [offset: number, colour: string, opacity?: number];

/**
 * Give either `line` or `circle`. If both are set the circle wins, and with neither the gradient
 * runs from top to bottom.
 */
interface Gradient {
  readonly stops: readonly Stop[];
  /** x1, y1, x2, y2 of a line, or cx, cy, r of a circle, as fractions of the filled shape. */
  readonly line?: readonly [number, number, number, number];
  readonly circle?: readonly [number, number, number];
}

type Paint = string | Gradient;
type Attributes = Readonly<Record<string, string | number | undefined>>;

/**
 * Shared by everything drawn in this process. Ids must not repeat, because fragments end up in one
 * document and `url(#...)` finds an element by id. The ids a drawing gets therefore depend on what
 * was drawn before it.
 */
let serial = 0;

export function newId(): string {
  // Base 36 keeps ids short: the 36th is `a10`. The leading letter keeps an id from starting with
  // a digit.
  serial += 1;
  return `a${serial.toString(36)}`;
}

/** Two decimals are finer than any screen shows. */
export function n(value: number): string {
  // 12.3456 becomes 12.35, and anything nearer to zero than 0.005 becomes 0, which matters for
  // tiny scales and opacities.
  return String(Math.round(value * 100) / 100);
}

export const down = (...stops: Stop[]): Gradient => ({ stops, line: [0, 0, 0, 1] });
export const across = (...stops: Stop[]): Gradient => ({ stops, line: [0, 0, 1, 0] });
export const diagonal = (...stops: Stop[]): Gradient => ({ stops, line: [0, 0, 1, 1] });
export const round = (...stops: Stop[]): Gradient => ({ stops, circle: [0.5, 0.5, 0.5] });

/** A fade of one colour from one opacity to another, top to bottom. */
export const fade = (colour: string, from: number, to: number): Gradient =>
  down([0, colour, from], [1, colour, to]);

function attributeText(attributes: Attributes): string {
  // Undefined values vanish, so callers can pass optional attributes without a test. Strings go in
  // unescaped and must not contain a double quote.
  return Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${typeof value === 'number' ? n(value) : value}"`)
    .join('');
}

function gradientDefinition(id: string, { stops, line, circle }: Gradient): string {
  const stopTags = stops
    .map(
      ([offset, colour, opacity = 1]) =>
        `<stop offset="${n(offset)}" stop-color="${colour}" stop-opacity="${n(opacity)}"/>`,
    )
    .join('');
  if (circle) {
    const [cx, cy, r] = circle;
    return `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stopTags}</radialGradient>`;
  }
  const [x1, y1, x2, y2] = line ?? [0, 0, 0, 1];
  return `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopTags}</linearGradient>`;
}

/** One element; `fill` and `stroke` take a colour or a gradient. */
function element(
  tag: string,
  geometry: Attributes,
  fill: Paint,
  { stroke, ...rest }: Attributes & { stroke?: never } = {},
): string {
  // `rest` is spread last, so it can override the geometry and the fill.
  if (typeof fill === 'string') return `<${tag}${attributeText({ ...geometry, fill, stroke, ...rest })}/>`;
  // The definition sits right before its shape, so the returned string can be placed anywhere
  // without a separate list of gradients.
  const id = newId();
  const definition = gradientDefinition(id, fill);
  return `<defs>${definition}</defs><${tag}${attributeText({ ...geometry, fill: `url(#${id})`, ...rest })}/>`;
}

/**
 * The cast lets callers pass a `stroke` attribute, which the parameter type of `element` rules
 * out; the rim of a plate relies on it.
 */
export const path = (d: string, fill: Paint, rest?: Attributes) =>
  element('path', { d }, fill, rest as never);

export const rect = (x: number, y: number, width: number, height: number, fill: Paint, rest?: Attributes) =>
  element('rect', { x, y, width, height }, fill, rest as never);

export const disc = (cx: number, cy: number, r: number, fill: Paint, rest?: Attributes) =>
  element('circle', { cx, cy, r }, fill, rest as never);

export const oval = (cx: number, cy: number, rx: number, ry: number, fill: Paint, rest?: Attributes) =>
  element('ellipse', { cx, cy, rx, ry }, fill, rest as never);

/** An open line with round ends; a gradient runs along its bounding box. */
export function stroke(d: string, paint: Paint, width: number, rest: Attributes = {}): string {
  // Callers may override the caps and joins through `rest`, but `stroke` itself is added
  // afterwards and comes from `paint`. A gradient needs a path whose bounding box has both width
  // and height, so exactly horizontal or vertical lines need a plain colour.
  const common = {
    d,
    fill: 'none',
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...rest,
  };
  if (typeof paint === 'string') return `<path${attributeText({ ...common, stroke: paint })}/>`;
  const id = newId();
  return `<defs>${gradientDefinition(id, paint)}</defs><path${attributeText({ ...common, stroke: `url(#${id})` })}/>`;
}

export const group = (attributes: Attributes, ...content: string[]) =>
  `<g${attributeText(attributes)}>${content.join('')}</g>`;

/**
 * Scaling happens before the move: with x 100 and scale 2, a point at 10 lands on 120.
 */
export const place = (x: number, y: number, scale: number, ...content: string[]) =>
  group({ transform: `translate(${n(x)} ${n(y)}) scale(${n(scale)})` }, ...content);

export function blur(radius: number, ...content: string[]): string {
  // The filter area reaches 60% past the content on each side, since the default margin of 10%
  // would cut off a wide blur.
  const id = newId();
  return (
    `<defs><filter id="${id}" x="-60%" y="-60%" width="220%" height="220%">` +
    `<feGaussianBlur stdDeviation="${n(radius)}"/></filter></defs>` +
    group({ filter: `url(#${id})` }, ...content)
  );
}

/** Shows only what lies inside the outline. */
export function clip(outline: string, ...content: string[]): string {
  // The outline is path data in the same coordinates as the content, such as the result of `box`.
  const id = newId();
  return (
    `<defs><clipPath id="${id}"><path d="${outline}"/></clipPath></defs>` +
    group({ 'clip-path': `url(#${id})` }, ...content)
  );
}

/** A soft shadow under the content. */
export function shadow(radius: number, dy: number, opacity: number, ...content: string[]): string {
  const id = newId();
  return (
    `<defs><filter id="${id}" x="-40%" y="-40%" width="180%" height="180%">` +
    `<feDropShadow dx="0" dy="${n(dy)}" stdDeviation="${n(radius)}" flood-color="#1a0712" flood-opacity="${n(opacity)}"/>` +
    `</filter></defs>${group({ filter: `url(#${id})` }, ...content)}`
  );
}

export function box(x: number, y: number, width: number, height: number, radius = 0): string {
  // Returns path data, not an element. The limit keeps the straight edges from going negative: a
  // box of 28 by 4.4 with radius 9 gets 2.2 and becomes a pill.
  const r = Math.min(radius, width / 2, height / 2);
  return (
    `M${n(x + r)} ${n(y)}h${n(width - 2 * r)}a${n(r)} ${n(r)} 0 0 1 ${n(r)} ${n(r)}` +
    `v${n(height - 2 * r)}a${n(r)} ${n(r)} 0 0 1 ${n(-r)} ${n(r)}h${n(2 * r - width)}` +
    `a${n(r)} ${n(r)} 0 0 1 ${n(-r)} ${n(-r)}v${n(2 * r - height)}a${n(r)} ${n(r)} 0 0 1 ${n(r)} ${n(-r)}z`
  );
}
