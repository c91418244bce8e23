/** Whether somebody has this page before the eyes: it is neither hidden nor behind another program. */
export const isWatched = () => document.visibilityState === 'visible' && document.hasFocus();

/** Tells when that may have changed, until the returned function is called. */
export function subscribeAttention(listener: () => void) {
  addEventListener('focus', listener);
  addEventListener('blur', listener);
  document.addEventListener('visibilitychange', listener);
  return () => {
    removeEventListener('focus', listener);
    removeEventListener('blur', listener);
    document.removeEventListener('visibilitychange', listener);
  };
}
