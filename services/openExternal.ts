const WEB_PAGE = /^https?:\/\//i;

/**
 * Opens an address that may come from stored data outside the interface: web pages only, and without a way
 * back to this one. Tells whether it was such an address.
 */
export function openExternal(address: string | null | undefined): boolean {
  if (!address || !WEB_PAGE.test(address) || !URL.canParse(address)) return false;
  open(address, '_blank', 'noopener,noreferrer');
  return true;
}
