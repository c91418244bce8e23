import type { MouseEvent } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { pageContent } from '@/components/ui/pageContent';
import { tx } from '@/i18n/tx';

/** The first stop of every page, seen only by keyboard: past the navigation, into what the page is about. */
export const SkipLink = () => (
  // biome-ignore lint/a11y/useValidAnchor: a link before the scripts are there, and then one to the screen that shows
  <a
    href="#content"
    onClick={skip}
    className="fixed top-[calc(var(--top-inset,0px)+12px)] left-3 rounded-xl bg-slate-900 px-5 font-semibold text-sm/11 text-white not-focus:sr-only dark:bg-white dark:text-slate-900"
    style={{ zIndex: LAYERS.notice }}
  >
    {tx('İçeriğe geç')}
  </a>
);

function skip(event: MouseEvent) {
  event.preventDefault();
  pageContent()?.focus();
}
