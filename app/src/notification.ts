/*
 * Shows a system notification whose click brings the main window to the front. The icon that the
 * page names is either fetched over HTTP or looked up inside the program's folder. Each failure on
 * either way ends in the program's own icon, so a bad picture does not cost the user the notice.
 */
import { type NativeImage, Notification, nativeImage, net } from 'electron';
import type { Notice } from './bridge';
import { ICON_PATH, PROGRAM_DIR } from './config';
import { fileInside } from './fileInside';
import { areNotificationsMuted } from './tray';
import { showMainWindow } from './window';

const ICON_PATIENCE = 5_000;
const ICON_LIMIT = 2 * 1024 * 1024;

/** A muted notification still appears, only without the system's sound. */
export async function showNotification({ title, body, icon }: Notice): Promise<boolean> {
  if (!Notification.isSupported()) return false;
  const image = await chooseIcon(icon);
  const notification = new Notification({ title, body, icon: image, silent: areNotificationsMuted() });
  notification.on('click', showMainWindow);
  notification.show();
  return true;
}

async function chooseIcon(icon = ''): Promise<NativeImage | string> {
  if (/^https?:\/\//.test(icon)) return (await fetchIcon(icon)) ?? ICON_PATH;
  // An absent icon, and a path for which fileInside gives null, both fall through to the default.
  return (icon && (await fileInside(PROGRAM_DIR, icon))) || ICON_PATH;
}

async function fetchIcon(address: string): Promise<NativeImage | null> {
  try {
    const response = await net.fetch(address, { signal: AbortSignal.timeout(ICON_PATIENCE) });
    const image = nativeImage.createFromBuffer(await readAtMost(ICON_LIMIT, response));
    // Bytes that are no picture give an empty image instead of an exception; null lets chooseIcon
    // fall back.
    return image.isEmpty() ? null : image;
  } catch (error) {
    console.error('[Notification Icon Error]:', error);
    return null;
  }
}

async function readAtMost(limit: number, { body }: Response): Promise<Buffer> {
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of body ?? []) {
    size += part.length;
    // Counted as the parts arrive, so an endless answer is cut off instead of filling the memory.
    // Exactly 2,097,152 bytes still pass.
    if (size > limit) throw new Error(`The picture is larger than ${limit} bytes`);
    parts.push(part);
  }
  return Buffer.concat(parts);
}
