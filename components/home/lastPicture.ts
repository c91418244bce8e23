import { type RefObject, useLayoutEffect } from 'react';
import { useFocusEffect } from '@/router';
import { keepHomePicture } from '@/services/account/cachedProfile';

/** Where the page itself puts the picture at the next start, before any script has come: see build/lastHome.mjs. */
export const LAST_PICTURE = 'last-home';

export const isLastPictureShown = () => document.getElementById(LAST_PICTURE)?.hasChildNodes() ?? false;

const markPicture = (isShown: boolean) =>
  document.documentElement.toggleAttribute('data-last-home-shown', isShown);

/** The page has marked its root with the picture; the mark goes with it. */
export function useLastPictureMark() {
  useLayoutEffect(() => {
    markPicture(isLastPictureShown());
    return () => void markPicture(false);
  }, []);
}

/** What stands further down is drawn late and needs no picture. */
const LOWER_PART = ':scope > section';

function pictureOf(column: HTMLElement) {
  const picture = column.cloneNode(true) as HTMLElement;
  picture.classList.remove('*:rise');
  for (const section of picture.querySelectorAll(LOWER_PART)) section.remove();
  return picture.outerHTML;
}

/** Whenever the home goes out of sight, this device keeps how it looked. `uid` is missing until it is complete. */
export function useLastPicture(uid: string | undefined, column: RefObject<HTMLElement | null>) {
  useFocusEffect(() => {
    const shown = column.current;
    if (!uid || !shown) return;
    const keep = () => keepHomePicture(uid, pictureOf(shown));
    const keepIfHidden = () => document.hidden && keep();
    document.addEventListener('visibilitychange', keepIfHidden);
    return () => {
      document.removeEventListener('visibilitychange', keepIfHidden);
      keep();
    };
  }, [uid, column]);
}
