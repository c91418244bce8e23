type Visit = { key: string; index: number; href: string };
export type VisitState = { key: string; index: number; isCover?: boolean } | null;

/**
 * The browser's list of visits. While something lies over the current screen, a second visit of the same page stands
 * above the screen's own: "back" then takes away what lies on top, and leaves the screen only with the next press.
 */
export class BrowserHistory {
  #covers: (() => void)[] = [];
  #isOnCover = Boolean(history.state?.isCover); // the page was loaded again there
  /** The second visit was left by "back" and can be entered again. */
  #isCoverAhead = false;
  /** What has to wait, because the browser is on its way to another visit. */
  #waiting: (() => void)[] | null = null;

  constructor(
    private readonly current: () => Visit,
    private readonly onMove: (state: VisitState) => void,
  ) {
    addEventListener('popstate', ({ state }) => this.#arrive(state));
  }

  write = (how: 'pushState' | 'replaceState') => {
    const { key, index, href } = this.current();
    const write = () => {
      // A new page takes the place of the second visit; another one for this screen that of the screen's own.
      if (this.#isOnCover && how === 'replaceState' && !this.#waiting) this.#travel(-1);
      if (this.#waiting) return void this.#waiting.push(write);
      history[this.#isOnCover ? 'replaceState' : how]({ key, index }, '', href);
      this.#isOnCover = this.#isCoverAhead = false;
      this.#settle();
    };
    write();
  };

  /** Leaves the screen, whatever lies over it. */
  back = () => this.#whenThere(() => history.go(this.#isOnCover ? -2 : -1));

  /** `close` is called by "back" in place of leaving the screen, until the answered function is. */
  cover = (close: () => void) => {
    const cover = () => close();
    this.#covers.push(cover);
    this.#settle();
    return () => {
      this.#covers = this.#covers.filter((other) => other !== cover);
      this.#settle();
    };
  };

  #whenThere(action: () => void) {
    if (this.#waiting) this.#waiting.push(action);
    else action();
  }
  #travel(step: 1 | -1) {
    this.#isOnCover = step > 0;
    this.#isCoverAhead = step < 0;
    this.#waiting = [];
    history.go(step);
  }

  /** Not at once: one thing that closes often opens the next, or leads to another page. */
  #settle() {
    setTimeout(() => {
      const isCovered = this.#covers.length > 0;
      if (this.#waiting || isCovered === this.#isOnCover) return;
      if (!isCovered) return this.#travel(-1);
      // Not by a new visit: browsers pass over pages that add some without being touched in between.
      if (this.#isCoverAhead) return this.#travel(1);
      const { key, index } = this.current();
      history.pushState({ key, index, isCover: true }, '');
      this.#isOnCover = true;
    });
  }

  #arrive(state: VisitState) {
    if (this.#waiting) {
      const waiting = this.#waiting;
      this.#waiting = null;
      for (const action of waiting) this.#whenThere(action);
      return this.#settle();
    }
    const wasOnCover = this.#isOnCover;
    const isSameScreen = state?.key === this.current().key;
    this.#isOnCover = isSameScreen && Boolean(state?.isCover);
    this.#isCoverAhead = isSameScreen && wasOnCover && !this.#isOnCover;
    if (!isSameScreen) return this.onMove(state);
    if (this.#isCoverAhead) this.#takeOneAway();
    this.#settle();
  }

  #takeOneAway() {
    const close = this.#covers.at(-1);
    if (close) close();
    else history.back(); // it has just closed by itself: the press was for the screen
  }
}
