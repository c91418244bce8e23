import { browserPopupRedirectResolver } from 'firebase/auth';
import { isDesktopShell } from '@/services/desktop/keldoDesktop';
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
  // The desktop program opens no second window, and one in the system's browser could not answer.
  if (isDesktopShell())
    throw Object.assign(new Error('No popup in the desktop program'), { code: 'auth/operation-not-allowed' });
  if (localBackend) await loadStandIn(localBackend.url);
  return browserPopupRedirectResolver;
}
