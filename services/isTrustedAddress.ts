import { firebaseConfig, localBackend } from './settings';

const bucket = firebaseConfig.storageBucket;
/** Where the backend serves its files: by a download address, or by a link that ends. */
const STORE = localBackend
  ? [localBackend.host, '127.0.0.1', 'localhost'].flatMap((host) => {
      const server = `http://${host}:${localBackend!.port}`;
      return [`${server}/v0/b/${bucket}/`, `${server}/${bucket}/`];
    })
  : [`https://firebasestorage.googleapis.com/v0/b/${bucket}/`, `https://storage.googleapis.com/${bucket}/`];

/**
 * Whether a picture or file can be loaded without telling a stranger who looks at it, and when: people choose the
 * addresses of their photos and attachments themselves. It may lie in the own store, on the page itself or, as a photo of
 * a Google account, at the sign-in service.
 */
export function isTrustedAddress(address: string): boolean {
  const page = new URL(globalThis.location?.href ?? 'http://localhost');
  try {
    const { href, protocol, origin, hostname } = new URL(address, page);
    return (
      ['blob:', 'data:'].includes(protocol) ||
      origin === page.origin ||
      (protocol === 'https:' && hostname.endsWith('.googleusercontent.com')) ||
      STORE.some((place) => href.startsWith(place))
    );
  } catch {
    return false; // people write anything
  }
}
