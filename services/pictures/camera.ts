/** Fails with a `NotAllowedError` when the person refuses. */
export const openCamera = () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user', width: { ideal: 1280 } } });

/** Also puts its light out. */
export function closeCamera(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}

/** What the camera shows at this moment. */
export async function takePhoto(video: HTMLVideoElement): Promise<File> {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const blob = await new Promise<Blob | null>((done) => canvas.toBlob(done));
  if (!blob) throw new Error('The camera shows nothing yet');
  return new File([blob], 'camera.png', { type: blob.type });
}
