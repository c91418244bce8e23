import { tx } from '@/i18n/tx';

type Size = {
  /** Pixels. Wider pictures are scaled down, height in proportion. */
  maxWidth: number;
  /** Width by height: only the middle of that shape, exactly so wide. */
  aspect?: number;
  /** 0 to 1. */
  quality: number;
};

/** A picture small enough to send, under its name with the ending ".webp". Fails with a sentence to be told where the file cannot be read. */
export async function toWebp(picture: File, { maxWidth, aspect, quality }: Size): Promise<File> {
  // Also turns a phone's photo upright.
  const bitmap = await createImageBitmap(picture).catch(() => {
    throw new Error(tx('Bu dosya açılamadı. Lütfen JPG veya PNG seçin.'));
  });
  const width = aspect ? Math.min(bitmap.width, bitmap.height * aspect) : bitmap.width;
  const height = aspect ? width / aspect : bitmap.height;
  const canvas = document.createElement('canvas');
  canvas.width = aspect ? maxWidth : Math.min(width, maxWidth);
  canvas.height = Math.max(1, Math.round((height * canvas.width) / width));
  const paper = canvas.getContext('2d')!;
  paper.imageSmoothingQuality = 'high';
  const [left, top] = [(bitmap.width - width) / 2, (bitmap.height - height) / 2];
  paper.drawImage(bitmap, left, top, width, height, 0, 0, canvas.width, canvas.height);
  bitmap.close();
  const blob = await encode(canvas, paper, quality);
  return new File([blob], `${picture.name.replace(/\.[^.]*$/, '')}.webp`, { type: 'image/webp' });
}

async function encode(canvas: HTMLCanvasElement, paper: CanvasRenderingContext2D, quality: number) {
  const own = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/webp', quality));
  if (own?.type === 'image/webp') return own;
  // Apple's browsers cannot write WebP and hand out a PNG, many times as large.
  const { default: write } = await import('@jsquash/webp/encode.js');
  return write(paper.getImageData(0, 0, canvas.width, canvas.height), { quality: quality * 100 });
}
