import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import encodeQR from 'qr';

const SIZE = 480;

/** One picture of a code as an uncompressed video, which Chromium plays as its camera. */
function videoOf(text: string) {
  const rows = encodeQR(text, 'raw', { border: 4 });
  const scale = Math.floor(SIZE / rows.length);
  const offset = Math.floor((SIZE - scale * rows.length) / 2);
  const light = Buffer.alloc(SIZE * SIZE, 235);
  rows.forEach((row, y) => {
    row.forEach((isDark, x) => {
      if (!isDark) return;
      for (let line = 0; line < scale; line += 1) {
        const start = (offset + y * scale + line) * SIZE + offset + x * scale;
        light.fill(16, start, start + scale);
      }
    });
  });
  const colours = Buffer.alloc((SIZE * SIZE) / 2, 128);
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, colours]);
  return Buffer.concat([Buffer.from(`YUV4MPEG2 W${SIZE} H${SIZE} F5:1 Ip A1:1 C420jpeg\n`), frame, frame]);
}

const videoFile = (name: string) => join(tmpdir(), `camera-${name}-${process.getuid?.() ?? ''}.y4m`);

/**
 * For `test.use` of one journey file: its browser plays the file's own video as the camera.
 *
 *     test.use(withCamera('room-key'));
 *     …
 *     showToCamera('room-key', code); // before the app opens the camera
 */
export const withCamera = (name: string) => ({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH || undefined,
    args: [
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${videoFile(name)}`,
    ],
  },
});

export const showToCamera = (name: string, text: string) => writeFileSync(videoFile(name), videoOf(text));
