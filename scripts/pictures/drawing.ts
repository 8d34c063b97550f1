/** One picture before it is rendered. */
export type Drawing = {
  /** Natural size in points: what an image view without a size of its own takes. */
  width: number;
  height: number;
  /** Markup without the outer `<svg>`, drawn in a viewBox of 0 0 width height. */
  svg: string;
  /** Without a format the smaller of WebP and PNG is taken. */
  format?: 'png' | 'webp' | 'jpg';
  /** Pixels per point to render; 1 is always among them. By default 1 and 3 for small pictures, 1 and 2 for large ones. */
  densities?: number[];
};

/** Registry keys (dots separate groups) and what draws them. */
export type Drawings = Record<string, () => Drawing | Promise<Drawing>>;

/** Registry keys and what makes the ready GIF file. */
export type Animations = Record<string, () => Promise<Buffer>>;

export function svgDocument({ width, height, svg }: Drawing, scale = 1) {
  const size = `width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ${size}>${svg}</svg>`;
}
