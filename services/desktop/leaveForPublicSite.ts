import { addresses } from '@/services/settings';
import { isDesktopShell } from './keldoDesktop';

/** Leaves the interface for the public site. The desktop program has only this window: there the site opens outside. */
export function leaveForPublicSite() {
  const home = `${addresses.publicSite}/`;
  if (!isDesktopShell()) return location.assign(home);
  window.open(home, '_blank', 'noopener');
  location.assign('/');
}
