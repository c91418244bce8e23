import encodeQR from 'qr';

const WIDTH = 640;
const HEIGHT = 480;
const SCALE = 6;

/** A film of one picture for the browser's fake camera: a white sheet with a QR code on it. */
export function filmOfCode(text: string): Buffer {
  const code = encodeQR(text, 'raw', { border: 2 });
  const size = code.length * SCALE;
  const [left, top] = [(WIDTH - size) >> 1, (HEIGHT - size) >> 1];
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  for (let y = 0; y < size; y++)
    for (let x = 0; x < size; x++)
      if (code[Math.floor(y / SCALE)]![Math.floor(x / SCALE)]) light[(top + y) * WIDTH + left + x] = 16;
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  return Buffer.concat([Buffer.from(head), light, colour]);
}
