import type { DroppedFile } from '@/services/desktop/keldoDesktop';
import { toWebp } from '@/services/pictures/toWebp';

const SIZE = { maxWidth: 800, quality: 0.7 };

/** Every gallery photo comes out 800 px wide. */
export const shipPhotoOfGallery = (picture: File) => toWebp(picture, { ...SIZE, aspect: 16 / 9 });

/** Keeps its shape, and its size when it is smaller. */
export function shipPhotoOfDrop({ name, type, base64 }: DroppedFile) {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  return toWebp(new File([bytes], name, { type: type || 'image/jpeg' }), SIZE);
}
