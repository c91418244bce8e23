import { useSyncExternalStore } from 'react';
import { useFocusEffect } from '@/router';
import { Listeners } from '@/utils/Listeners';

let hiding = 0;
const listeners = new Listeners();

function change(by: number) {
  hiding += by;
  listeners.tell();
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
    listeners.subscribe,
    () => hiding > 0,
    () => false,
  );
