import { useSyncExternalStore } from 'react';
import { firebaseConfig, localBackend } from '@/services/settings';

/**
 * "Connected" means that the backend answers. The browser's own verdict is only a reason to ask again:
 * on a machine without a network it says "offline" while the local backend runs.
 */
const question = () =>
  localBackend
    ? `${localBackend.url}/emulator/auth/gapi.js` // open to requests that do not say where they come from
    : `https://identitytoolkit.googleapis.com/v1/projects?key=${firebaseConfig.apiKey}`;
const PATIENCE = 6_000;
/** The hosted service also signs people in: it is not asked more than needed. Failed calls ask by themselves. */
const WHEN_CONNECTED = localBackend ? 30_000 : 300_000;
const WHEN_LOST = 3_000;

type Listener = (connected: boolean) => void;
const listeners = new Set<Listener>();
let connected = true;
let latest = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

const backendAnswers = (signal: AbortSignal) =>
  fetch(question(), { mode: 'no-cors', cache: 'no-store', signal }).then(
    () => true,
    () => false,
  );

function publish(now: boolean) {
  if (now === connected) return;
  connected = now;
  for (const listener of [...listeners]) listener(now);
}

function plan() {
  clearTimeout(timer);
  if (listeners.size) timer = setTimeout(checkConnection, connected ? WHEN_CONNECTED : WHEN_LOST);
}

/** Asks the backend now. Whoever sees a call fail for want of a connection calls it, so that all learn of it at once. */
export async function checkConnection(): Promise<boolean> {
  const mine = ++latest;
  // Twice, because a change of network breaks the first question although the backend is there.
  const signal = AbortSignal.timeout(PATIENCE);
  const answers = (await backendAnswers(signal)) || (await backendAnswers(signal));
  if (mine !== latest) return answers;
  publish(answers);
  plan();
  return answers;
}

const check = () => void checkConnection();
const checkWhenVisible = () => {
  if (document.visibilityState === 'visible') check();
};

/** The last known answer; true until the first one. */
export const isConnected = () => connected;

/** Reports every change, until the returned function is called. */
export function subscribeConnection(listener: Listener) {
  if (listeners.size === 0) {
    addEventListener('online', check);
    addEventListener('offline', check);
    document.addEventListener('visibilitychange', checkWhenVisible);
    queueMicrotask(check);
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    clearTimeout(timer);
    removeEventListener('online', check);
    removeEventListener('offline', check);
    document.removeEventListener('visibilitychange', checkWhenVisible);
  };
}

export const useConnected = () => useSyncExternalStore(subscribeConnection, isConnected, () => true);
