import { addresses } from '@/services/settings';

type Size = { width: number; height: number };

/**
 * Where an item's picture is asked for: first of the image service, in the size that is needed, then of the outlet itself.
 * Without a service only there.
 */
export function newsPicture(address: string | undefined, size?: Size) {
  const { imageService, chancePhotos } = addresses;
  if (!address || !/^https?:\/\//i.test(address)) return {};
  if (chancePhotos && address.includes(chancePhotos)) return {};
  if (!imageService) return { src: address };
  const cut = size ? `&w=${size.width}&h=${size.height}&fit=cover` : '';
  return { src: address, small: `${imageService}/?url=${encodeURIComponent(address)}${cut}` };
}
