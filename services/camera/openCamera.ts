/** Whether the visitor has allowed it before; browsers that do not say so will ask. */
export async function isCameraAllowed(): Promise<boolean> {
  try {
    return (await navigator.permissions.query({ name: 'camera' })).state === 'granted';
  } catch {
    return false;
  }
}

/** Fails when there is no camera, when it is refused or when another program holds it: `cameraProblem` says which. */
export const openCamera = (wanted: MediaTrackConstraints) =>
  navigator.mediaDevices.getUserMedia({ video: wanted, audio: false });

export function closeCamera(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop(); // else the camera's light stays on
}

export function cameraProblem(error: unknown): string {
  const name = error instanceof Error ? error.name : '';
  if (name === 'NotAllowedError')
    return 'Kamera izni verilmedi. Tarayıcının site ayarlarından kameraya izin verip yeniden deneyin.';
  if (name === 'NotFoundError') return 'Bu cihazda kamera bulunamadı.';
  return 'Kamera açılamadı. Başka bir uygulama kullanıyor olabilir.';
}
