import { useSyncExternalStore } from 'react';
import type { ColorScheme } from './clockScheme';

const CHANGE = 'keldo-colorscheme-change';

/** The class on the page's root element is the scheme; nothing else holds it. */
const readDark = () => document.documentElement.classList.contains('dark');

function subscribe(listener: () => void) {
  addEventListener(CHANGE, listener);
  return () => removeEventListener(CHANGE, listener);
}

/** "system" takes the device's preference of this moment and does not follow it later. */
function setColorScheme(scheme: ColorScheme | 'system') {
  if (typeof document === 'undefined') return;
  const resolved = scheme === 'system' ? deviceScheme() : scheme;
  document.documentElement.classList.toggle('dark', resolved === 'dark');
  dispatchEvent(new CustomEvent(CHANGE, { detail: resolved }));
}

const deviceScheme = (): ColorScheme =>
  matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light';

const toggleColorScheme = () => {
  if (typeof document !== 'undefined') setColorScheme(readDark() ? 'light' : 'dark');
};

/** For colours set inline. What has a class takes its `dark:` variant or a token instead. */
export function useColorScheme() {
  const isDark = useSyncExternalStore(subscribe, readDark, () => false);
  const colorScheme: ColorScheme = isDark ? 'dark' : 'light';
  return { colorScheme, isDark, setColorScheme, toggleColorScheme };
}
