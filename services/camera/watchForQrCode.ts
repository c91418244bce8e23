import type { BarcodeDetector } from 'qr/decode.js';

type Reader = {
  /** The text of a code in the picture; null without one. */
  read: (video: HTMLVideoElement) => Promise<string | null>;
  close: () => void;
};

/** Between two looks, in milliseconds. */
const PAUSE = 100;
const PAUSE_AFTER_FAILURE = 1000;

/** Of the browser itself; TypeScript does not know it yet. */
async function ownReader(): Promise<Reader | null> {
  const { BarcodeDetector: Own } = globalThis as { BarcodeDetector?: typeof BarcodeDetector };
  const formats = await Own?.getSupportedFormats().catch((): string[] => []);
  if (!Own || !formats?.includes('qr_code')) return null;
  const detector = new Own({ formats: ['qr_code'] });
  return {
    read: async (video) => (await detector.detect(video))[0]?.rawValue ?? null,
    close: () => {},
  };
}

/** Searching a picture takes longer than the page may stand still. */
function workerReader(): Reader {
  const worker = new Worker(new URL('./qrWorker.ts', import.meta.url), { type: 'module' });
  return {
    read: async (video) => {
      const frame = await createImageBitmap(video);
      return new Promise((resolve, reject) => {
        worker.onmessage = ({ data }) => resolve(data);
        worker.onerror = reject;
        worker.postMessage(frame, [frame]);
      });
    },
    close: () => worker.terminate(),
  };
}

const pause = (ms: number) => new Promise((next) => setTimeout(next, ms));

/** Looks at a camera's picture until there is a QR code in it. Tells of the first one only; the answered function stops it. */
export function watchForQrCode(video: HTMLVideoElement, onFound: (text: string) => void): () => void {
  let isOver = false;
  const watch = async () => {
    let reader = (await ownReader()) ?? workerReader();
    while (!isOver) {
      await pause(PAUSE);
      if (isOver || video.readyState < HTMLMediaElement.HAVE_CURRENT_DATA) continue;
      try {
        const text = await reader.read(video);
        if (text === null || isOver) continue;
        isOver = true;
        onFound(text);
      } catch {
        // The browser's own may lack its service, the worker's file the connection.
        reader.close();
        await pause(PAUSE_AFTER_FAILURE);
        reader = workerReader();
      }
    }
    reader.close();
  };
  void watch();
  return () => {
    isOver = true;
  };
}
