type Size = {
  /** Pixels. Wider pictures are scaled down, height in proportion. */
  maxWidth: number;
  /** Smaller pictures are scaled up to that width. */
  exact?: boolean;
  /** 0 to 1. */
  quality: number;
};

/** A picture small enough to send, under its name with the ending ".webp". Fails for what is no picture. */
export async function toWebp(picture: File, { maxWidth, exact, quality }: Size): Promise<File> {
  const bitmap = await createImageBitmap(picture); // also turns a phone's photo upright
  const canvas = document.createElement('canvas');
  canvas.width = exact ? maxWidth : Math.min(bitmap.width, maxWidth);
  canvas.height = Math.max(1, Math.round((bitmap.height * canvas.width) / bitmap.width));
  const paper = canvas.getContext('2d')!;
  paper.imageSmoothingQuality = 'high';
  paper.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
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
