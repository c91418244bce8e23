import './styles.css';
import { createRoot, hydrateRoot } from 'react-dom/client';
import { App } from './App';
import { noteEarlyInput } from './earlyInput';
import { aktifDil } from './i18n/aktifDil';
import { loadDictionary } from './i18n/dictionary';
import { preload, Router } from './router';
import { prepareSession } from './services/account/AccountSession';
import { applyTopInset } from './services/desktop/topInset';
import { followReleases } from './services/offline/followReleases';
import { isQuietPath } from './utils/publicPagePaths';
import { quietly } from './utils/quietly';

followReleases();
applyTopInset();
if (!isQuietPath(location.pathname)) prepareSession();

const root = document.getElementById('root')!;
const router = new Router(location.pathname + location.search + location.hash, true);
const page = <App router={router} />;
if (router.current.match.route === '(app)/jobs')
  import('./components/jobs/feed/askForFeed').then(({ askForFeed }) => askForFeed()).catch(quietly);

// Without its screen the page reports the failed load, without its dictionary it speaks Turkish.
await Promise.allSettled([preload(router.current.href), loadDictionary()]);

// Attach only to markup of exactly this address in its own language, or to that of a screen which looks the same at
// all its addresses; anything else is replaced at the first commit.
const { page: writtenFor, route } = root.dataset;
const { href, match } = router.current;
const prerendered =
  'keldoHydrate' in globalThis && (writtenFor === href || route === match.route) && aktifDil() === 'tr';
const earlyInput = noteEarlyInput(root);
if (prerendered) {
  hydrateRoot(root, page);
  earlyInput.enterAgain();
} else {
  earlyInput.carryOver();
  createRoot(root).render(page);
}
