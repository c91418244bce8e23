import { isDesktopShell } from './desktop/keldoDesktop';
import { addresses } from './settings';

/**
 * Leaves the interface for the public site. The desktop program has only this window: there the site opens outside.
 * With "replace" the browser's back does not return to the page that was left.
 */
export function leaveForPublicSite(how: 'assign' | 'replace' = 'assign') {
  const home = `${addresses.publicSite}/`;
  if (!isDesktopShell()) return location[how](home);
  window.open(home, '_blank', 'noopener');
  location[how]('/');
}
