import Svg, { Path } from 'react-native-svg';
import { GLYPH_PATHS, type GlyphProps } from './glyphPaths';

/** A line drawing that takes its colour from where it stands; pictures in fixed colours are in `Images`. */
export function Glyph({ name, size, color, light = false }: GlyphProps) {
  return (
    <Svg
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
        <Path key={path} d={path} />
      ))}
    </Svg>
  );
}
