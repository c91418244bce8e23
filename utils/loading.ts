/** How something stands that the backend has to tell. Only its own answer makes it "ready", not what the device remembers. */
export type LoadStatus = 'loading' | 'ready' | 'failed';

export type Loading = {
  status: LoadStatus;
  /** Asks anew; what is known stays meanwhile. */
  reload: () => void;
};

/** The older part of a list that comes in pages. */
export type FurtherPages = { status: LoadStatus; load: () => void };

/** A list as `useLive` and `useLoaded` give it, and as `LoadState` takes it. */
export type LoadedList<Item> = Pick<Loading, 'status'> &
  Partial<Loading> & {
    /** Also what is known while it loads, and after a failure. */
    items: readonly Item[];
    /** Undefined at the list's end. */
    more?: FurtherPages;
  };

/** Figures and choices can be made of it: an empty one means that there is nothing. */
export const isKnown = ({ status, items }: LoadedList<unknown>) => status === 'ready' || items.length > 0;

/** How something stands that is made of several lists. */
export function joinLists(
  lists: readonly Omit<LoadedList<unknown>, 'items'>[],
): Omit<LoadedList<unknown>, 'items'> {
  const worst = (all: readonly { status: LoadStatus }[]) =>
    (['failed', 'loading'] as const).find((bad) => all.some(({ status }) => status === bad)) ?? 'ready';
  const further = lists.flatMap(({ more }) => more ?? []);
  return {
    status: worst(lists),
    reload: () => {
      for (const { status, reload } of lists) if (status === 'failed') reload?.();
    },
    more: further.length
      ? {
          status: worst(further),
          load: () => {
            for (const more of further) more.load();
          },
        }
      : undefined,
  };
}
