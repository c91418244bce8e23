const listeners = new Set<() => void>();

/** For screens that guard against being left: the page is about to load again by itself, and that is allowed. */
export function onReload(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function reloadPage() {
  for (const listener of [...listeners]) listener();
  location.reload();
}
