import { addresses } from '@/services/settings';

/** "www.denizhaber.example/x" -> "denizhaber.example" */
export function sourceHost(url: string): string {
  const host = URL.canParse(url) && new URL(url).hostname;
  return (host || url.replace(/^https?:\/\//, '').split('/', 1)[0]!).replace(/^www\./, '');
}

/** None without a service that knows the pages' signs. */
export const faviconUrl = (url: string) =>
  addresses.favicons && `${addresses.favicons}?domain=${encodeURIComponent(sourceHost(url))}&sz=64`;
