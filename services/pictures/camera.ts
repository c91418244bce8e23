/** Fails with a `NotAllowedError` when the person refuses. */
export const openCamera = (looksAt: 'user' | 'environment' = 'user') =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: looksAt, width: { ideal: looksAt === 'user' ? 1280 : 1920 } },
  });

/** Also puts its light out. */
export function closeCamera(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}

/** What the camera shows at this moment; without loss when no quality is named. */
export async function takePhoto(video: HTMLVideoElement, quality?: number): Promise<File> {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const blob = await new Promise<Blob | null>((done) =>
    canvas.toBlob(done, quality ? 'image/jpeg' : undefined, quality),
  );
  if (!blob) throw new Error('The camera shows nothing yet');
  return new File([blob], `camera_${Date.now()}.${quality ? 'jpg' : 'png'}`, { type: blob.type });
}
