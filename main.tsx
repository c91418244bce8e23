import './styles.css';
import { createRoot, hydrateRoot } from 'react-dom/client';
import { App } from './App';
import { preload, Router } from './router';

// After a new release the old hashed files are gone: load the page again, once.
addEventListener('vite:preloadError', () => {
  if (sessionStorage.getItem('keldo_reloaded') === location.pathname) return;
  sessionStorage.setItem('keldo_reloaded', location.pathname);
  location.reload();
});

const root = document.getElementById('root')!;
const router = new Router(location.pathname + location.search, true);
const page = <App router={router} />;
// The page's last module script sets the hydrate flag; all of them have run at DOMContentLoaded.
const parsed = new Promise((done) => addEventListener('DOMContentLoaded', done, { once: true }));
await Promise.all([preload(router.current.href), parsed]);
const options = { onRecoverableError: (e: unknown) => console.error('recoverable', e) };
// Attach only to markup of exactly this address; otherwise React replaces it at its first commit.
if ('keldoHydrate' in globalThis && root.dataset.page === router.current.href)
  hydrateRoot(root, page, options);
else createRoot(root, options).render(page);
