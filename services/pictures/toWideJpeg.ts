const WIDTH = 1280;
const HEIGHT = 720;
const QUALITY = 0.75;

/** The middle of a picture, 16:9. Fails for what is no picture. */
export async function toWideJpeg(picture: Blob): Promise<Blob> {
  const bitmap = await createImageBitmap(picture); // also turns a phone's photo upright
  const scale = Math.max(WIDTH / bitmap.width, HEIGHT / bitmap.height);
  const [width, height] = [bitmap.width * scale, bitmap.height * scale];
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: WIDTH, height: HEIGHT });
  const paper = canvas.getContext('2d')!;
  paper.imageSmoothingQuality = 'high';
  paper.fillStyle = 'white'; // a JPEG knows no transparency
  paper.fillRect(0, 0, WIDTH, HEIGHT);
  paper.drawImage(bitmap, (WIDTH - width) / 2, (HEIGHT - height) / 2, width, height);
  bitmap.close();
  return new Promise((resolve, reject) =>
    canvas.toBlob((jpeg) => (jpeg ? resolve(jpeg) : reject(new Error('no picture'))), 'image/jpeg', QUALITY),
  );
}
