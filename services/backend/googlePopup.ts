import { browserPopupRedirectResolver } from 'firebase/auth';
import { localBackend } from '@/services/settings';

let standIn: Promise<void> | undefined;

/** The sign-in library would fetch its helper frame from the internet; the local backend has its own. */
function loadStandIn(url: string) {
  standIn ??= new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `${url}/emulator/auth/gapi.js`;
    script.onload = () => resolve();
    script.onerror = () => {
      standIn = undefined; // the next press tries again
      script.remove();
      reject(Object.assign(new Error('network unavailable'), { code: 'auth/network-request-failed' }));
    };
    document.head.append(script);
  });
  return standIn;
}

/**
 * What `signInWithPopup`, `linkWithPopup` and `reauthenticateWithPopup` take as their last argument.
 * Call it when the screen opens too, so that a press opens the window without a wait.
 */
export async function popupResolver() {
  if (localBackend) await loadStandIn(localBackend.url);
  return browserPopupRedirectResolver;
}
