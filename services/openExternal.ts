import { isDesktopShell } from './desktop/keldoDesktop';

const WEB_PAGE = /^https?:\/\//i;

const isWebPage = (address: string) => WEB_PAGE.test(address) && URL.canParse(address);

/**
 * Opens an address that may come from stored data outside the interface: web pages only, and without a way
 * back to this one. Tells whether it was such an address.
 */
export function openExternal(address: string | null | undefined): boolean {
  if (!address || !isWebPage(address)) return false;
  open(address, '_blank', 'noopener,noreferrer');
  return true;
}

/**
 * `openExternal` for a moment long after the last press, when browsers hold new windows back. Tells whether this one
 * has opened.
 */
export function openExternalLate(address: string): boolean {
  if (isDesktopShell()) return openExternal(address);
  if (!isWebPage(address)) return false; // an empty tab would run a script as one of this page
  const tab = open('about:blank', '_blank');
  if (!tab) return false;
  tab.opener = null;
  tab.location.replace(address);
  return true;
}
