const GOOGLE_PHOTO = /^(https:\/\/[\w-]+\.googleusercontent\.com\/.*)=s\d+(?:-c)?$/;

/** Google hands out account photos as small as the address says. */
export const largePhoto = (address: string | null | undefined) =>
  (address ?? '').replace(GOOGLE_PHOTO, '$1=s400-c');
