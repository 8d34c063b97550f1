/*
 * Renders a drawing to image files, one for each density. When the drawing names no format, small
 * ones are encoded both as WebP and as PNG, and the set with fewer bytes is returned. `encode`
 * only sets up the sharp pipeline; the work happens at `toBuffer`.
 */
import sharp, { type Sharp } from 'sharp';
import { type Drawing, svgDocument } from './drawing';

export type RenderedFile = { name: string; density: number; data: Buffer };

const SMALL = 130;

function encode(pixels: Sharp, format: string, isSmall: boolean) {
  // JPEG has no transparency, so clear areas are laid on white first.
  if (format === 'jpg') return pixels.flatten({ background: '#ffffff' }).jpeg({ quality: 80, mozjpeg: true });
  if (format === 'png') return pixels.png({ palette: isSmall, compressionLevel: 9, effort: 10 });
  return isSmall
    ? pixels.webp({ nearLossless: true, quality: 60, effort: 6 })
    : pixels.webp({ quality: 82, alphaQuality: 90, smartSubsample: true, effort: 6 });
}

/** The files of one drawing: `name.webp`, `name@3x.webp` and so on. */
export async function renderDrawing(drawing: Drawing, name: string): Promise<RenderedFile[]> {
  const isSmall = Math.max(drawing.width, drawing.height) <= SMALL;
  // Density 1 is included even if the drawing lists only others, and the set drops a repeated 1.
  // Without a list, a drawing of 24 by 24 gets 1 and 3, one of 300 by 200 gets 1 and 2.
  const densities = [...new Set([1, ...(drawing.densities ?? (isSmall ? [3] : [2]))])].sort();
  const formats = drawing.format ? [drawing.format] : isSmall ? ['webp', 'png'] : ['webp'];

  const candidates = await Promise.all(
    formats.map((format) =>
      Promise.all(
        densities.map(async (density) => ({
          name: `${name}${density === 1 ? '' : `@${density}x`}.${format}`,
          density,
          data: await encode(sharp(Buffer.from(svgDocument(drawing, density))), format, isSmall).toBuffer(),
        })),
      ),
    ),
  );
  const weight = (files: RenderedFile[]) => files.reduce((sum, { data }) => sum + data.length, 0);
  // Sizes are summed over the densities, so the files of a drawing share one format. On a tie the
  // earlier candidate, WebP, stays.
  return candidates.reduce((best, files) => (weight(files) < weight(best) ? files : best));
}
