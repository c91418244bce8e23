import { dataAddressOf } from '@/services/dataAddressOf';

const QUALITY = 0.85;

/** What the camera shows at this moment, as the address of a JPEG that holds the picture itself. */
export async function takePhoto(video: HTMLVideoElement): Promise<string> {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', QUALITY));
  if (!picture) throw new Error('The camera gave no picture.');
  return dataAddressOf(picture);
}
