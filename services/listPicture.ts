import { addresses } from './settings';

/** Where a picture comes in the size of a list: from the image service, else from its own address. */
export function listPicture(address: string, width: number) {
  if (!addresses.imageService || !/^https?:\/\//i.test(address)) return address;
  return `${addresses.imageService}/?url=${encodeURIComponent(address)}&w=${width}&output=webp&q=72`;
}
