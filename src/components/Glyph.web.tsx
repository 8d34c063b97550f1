import { GLYPH_PATHS, type GlyphProps } from './glyphPaths';

/** Browsers draw lines by themselves; the library that does it on phones would have to be loaded first. */
export function Glyph({ name, size, color, light = false }: GlyphProps) {
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={light ? 1.5 : 2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {GLYPH_PATHS[name].map((path) => (
        <path key={path} d={path} />
      ))}
    </svg>
  );
}
