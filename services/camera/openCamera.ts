/** Whether the visitor has allowed it before; browsers that do not say so will ask. */
export async function isCameraAllowed(): Promise<boolean> {
  try {
    return (await navigator.permissions.query({ name: 'camera' })).state === 'granted';
  } catch {
    return false;
  }
}

/** Towards the person who holds the device, or away from them. */
export type CameraSide = 'user' | 'environment';

/** Fails when there is no camera, when it is refused or when another program holds it: `cameraProblem` says which. */
export const openCamera = async (side: CameraSide, width = 1280) =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: side, width: { ideal: width } } });

export function closeCamera(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop(); // else the camera's light stays on
}

export const isCameraRefused = (error: unknown) => error instanceof Error && error.name === 'NotAllowedError';

export function cameraProblem(error: unknown): string {
  if (isCameraRefused(error))
    return 'Kamera izni verilmedi. Tarayıcının site ayarlarından kameraya izin verip yeniden deneyin.';
  if (error instanceof Error && error.name === 'NotFoundError') return 'Bu cihazda kamera bulunamadı.';
  return 'Kamera açılamadı. Başka bir uygulama kullanıyor olabilir.';
}
