import encodeQR from 'qr';
import { useMemo } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { colorPalette } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';

const DARK = '#000000';

interface QRCodeImageProps {
  value: string;
  size: number;
  automationID?: string;
}

/** Dark fields reach a little into the row below: exact edges would leave hairlines between the rows. */
const FIELD_HEIGHT = 1.05;

/** One path with a bar for each run of dark fields. */
function drawCode(value: string) {
  const rows = encodeQR(value, 'raw', { border: 1 });
  const bars = rows.flatMap((row, y) =>
    [
      ...row
        .map((isDark) => (isDark ? '#' : ' '))
        .join('')
        .matchAll(/#+/g),
    ].map((run) => `M${run.index} ${y}h${run[0].length}v${FIELD_HEIGHT}h${-run[0].length}z`),
  );
  return { path: bars.join(''), fields: rows.length };
}

export function QRCodeImage({ value, size, automationID }: QRCodeImageProps) {
  const { path, fields } = useMemo(() => drawCode(value), [value]);
  return (
    <Svg
      {...(automationID && automationId(automationID))}
      width={size}
      height={size}
      viewBox={`0 0 ${fields} ${fields}`}
    >
      <Rect width={fields} height={fields} fill={colorPalette.valmoraWhite} />
      <Path d={path} fill={DARK} />
    </Svg>
  );
}
