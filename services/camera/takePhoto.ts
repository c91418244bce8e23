/** What the camera shows at this moment: a JPEG, or without a quality a picture without loss. */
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
