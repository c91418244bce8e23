import { reloadPage } from '@/services/reloadPage';
import { Listeners } from '@/utils/Listeners';

/** Names the build that a page belongs to. */
const BUILD = 'meta[name=keldo-files]';
const RELOADED = 'keldo_reloaded';

/** False for the second time; where nothing can be remembered there is no first, or the page might load for ever. */
function isFirst(reason: string) {
  try {
    if (sessionStorage.getItem(RELOADED) === reason) return false;
    sessionStorage.setItem(RELOADED, reason);
    return true;
  } catch {
    return false;
  }
}

const listeners = new Listeners();
/** Hears of a new release that this page needs, but whose coming would take away what somebody has entered. */
export const onNeededRelease = listeners.subscribe;

const isSearch = (target: EventTarget | null) =>
  target instanceof HTMLInputElement && target.type === 'search';

/**
 * Loads the page again where some of its code cannot come any more: a new release has taken its place, or the browser
 * remembers until then that it did not arrive. Never while the line is down: that would take away the page too, with
 * all that was written in it.
 */
export function followReleases() {
  const failures = new Set<string>();
  let enteredAt: string | undefined;
  addEventListener('input', ({ target }) => {
    if (!isSearch(target)) enteredAt = location.pathname;
  });
  // An exam's answers and a game's moves are only pressed. Before the screen hears of it: it may draw others in their place.
  const notePress = ({ target }: Event) => {
    if ((target as Element).closest('[aria-pressed]')) enteredAt = location.pathname;
  };
  addEventListener('click', notePress, true);
  addEventListener('vite:preloadError', async ({ payload: { message } }) => {
    const build = document.querySelector<HTMLMetaElement>(BUILD)?.content ?? '';
    const page = await fetch(location.href, { cache: 'no-store' }).then(
      (answer) => answer.text(),
      () => null,
    );
    if (page === null) return;
    const cannotCome = !page.includes(build) || failures.has(message);
    failures.add(message);
    if (!cannotCome) return;
    if (enteredAt === location.pathname) listeners.tell();
    else if (isFirst(`${build} ${message}`)) reloadPage();
  });
}
