/** Around head, content and foot of a window: where the two would leave no room between them, they scroll along. */
export const SCROLLS_WHOLE =
  'flex min-h-0 flex-1 flex-col footless:block footless:overflow-y-auto footless:overscroll-contain';

/** For the content in it, which scrolls by itself otherwise. */
export const SCROLLS_ALONG = 'min-h-0 flex-1 overflow-y-auto overscroll-contain footless:overflow-visible';
