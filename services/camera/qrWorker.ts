import { BarcodeDetector } from 'qr/decode.js';

const detector = new BarcodeDetector({ formats: ['qr_code'] });

self.addEventListener('message', async ({ data: frame }: MessageEvent<ImageBitmap>) => {
  const codes = await detector.detect(frame).catch(() => []);
  frame.close();
  self.postMessage(codes[0]?.rawValue ?? null);
});
