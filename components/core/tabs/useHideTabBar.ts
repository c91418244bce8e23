import { useSyncExternalStore } from 'react';
import { useFocusEffect } from '@/router';

let hiding = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  hiding += by;
  for (const listener of [...listeners]) listener();
}
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For a screen that needs the whole window: hides the tab bar while that screen is the current one. */
export function useHideTabBar(hide = true) {
  useFocusEffect(() => {
    if (!hide) return;
    change(1);
    return () => change(-1);
  }, [hide]);
}

export const useIsTabBarHidden = () =>
  useSyncExternalStore(
    subscribe,
    () => hiding > 0,
    () => false,
  );
