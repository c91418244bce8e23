/** Fails with a `NotAllowedError` when the person refuses. */
export const openCamera = () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user', width: { ideal: 1280 } } });

/** Also puts its light out. */
export function closeCamera(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}

/** The middle of what the camera shows, as wide as high. */
export async function takeSquarePhoto(video: HTMLVideoElement): Promise<File> {
  const { videoWidth: width, videoHeight: height } = video;
  const side = Math.min(width, height);
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const paper = canvas.getContext('2d')!;
  paper.drawImage(video, (width - side) / 2, (height - side) / 2, side, side, 0, 0, side, side);
  const blob = await new Promise<Blob | null>((done) => canvas.toBlob(done));
  if (!blob) throw new Error('The camera shows nothing');
  return new File([blob], 'camera.png', { type: blob.type });
}
