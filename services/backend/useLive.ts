import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { untilLoaded } from '@/utils/keepTrying';
import type { LoadedList, Loading, LoadStatus } from '@/utils/loading';
import { checkConnection, subscribeConnection } from './connection';

/** Tells what has changed, and how the whole stands if that has changed too. */
export type Publish<State> = (change: Partial<State>, status?: LoadStatus) => void;
/** Opens the listeners of an account or company and returns what closes them. After `fail` they are opened anew. */
export type Watch<State> = (owner: string, publish: Publish<State>, fail: () => void) => () => void;

export type LiveSource<State> = {
  /** What to show before the first answer; `last` is what the owner before has left. */
  start: (owner: string | null, last?: State) => State;
  /** Fetched when first needed: no page waits for the backend's client before its first paint. */
  load: () => Promise<Watch<State>>;
};

/** What a live list holds, besides how it stands. */
export type LiveItems<Item> = Pick<LoadedList<Item>, 'items' | 'more'>;

/** For `watchList` and `watchPages`. */
export const listSource = <Item>(load: LiveSource<LiveItems<Item>>['load']): LiveSource<LiveItems<Item>> => ({
  start: () => ({ items: [] }),
  load,
});

/** None for guests; undefined as long as nobody knows who is there. */
type Owner = string | null | undefined;
type Session<State> = { session: { owner: Owner }; state: State; status: LoadStatus };

const begin = <State>(source: LiveSource<State>, owner: Owner, last?: State): Session<State> => ({
  session: { owner },
  state: source.start(owner ?? null, last),
  status: owner === null ? 'ready' : 'loading',
});

/**
 * What the listeners of one owner have told. Another owner, or none, starts afresh in the same rendering. A failure is
 * told when the backend answers and refuses a second time, or does not answer at all.
 */
export function useLive<State extends object>(source: LiveSource<State>, owner: Owner): State & Loading {
  const [last, setLive] = useState(() => begin(source, owner));
  let live = last;
  if (live.session.owner !== owner) {
    live = begin(source, owner, live.state);
    setLive(live);
  }
  const { session, state, status } = live;
  const load = useEffectEvent(() => source.load());

  useEffect(() => {
    const { owner } = session;
    if (!owner) return;
    let isOver = false;
    let hasFailed = false;
    let close = () => {};
    // A late answer finds another session and is dropped.
    const publish: Publish<State> = (change, status) => {
      if (status === 'ready') hasFailed = false;
      setLive((now) =>
        now.session === session
          ? { session, state: { ...now.state, ...change }, status: status ?? now.status }
          : now,
      );
    };
    const open = (watch: Watch<State>) => {
      let isRefused = false;
      close = watch(owner, publish, async () => {
        // Several listeners that are refused together are one failure.
        if (isRefused) return;
        isRefused = true;
        const isFirst = !hasFailed;
        hasFailed = true;
        const isAnswering = await checkConnection();
        if (isOver) return;
        close();
        if (isFirst && isAnswering) open(watch);
        else publish({}, 'failed');
      });
    };
    untilLoaded(load, () => publish({}, 'failed')).then((watch) => {
      if (!isOver) open(watch);
    });
    return () => {
      isOver = true;
      close();
    };
  }, [session]);

  const reload = useCallback(
    () =>
      setLive((now) =>
        // Of nobody there is nothing to load.
        now.session.owner ? { ...now, session: { ...now.session }, status: 'loading' } : now,
      ),
    [],
  );
  useEffect(() => {
    if (status === 'failed') return subscribeConnection((isConnected) => isConnected && reload());
  }, [status, reload]);
  return useMemo(() => ({ ...state, status, reload }), [state, status, reload]);
}
