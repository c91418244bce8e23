import { useEffect, useState } from 'react';
import { untilLoaded } from '@/utils/keepTrying';

export type Publish<State> = (change: Partial<State>) => void;
/** Opens the listeners of an account or company and returns what closes them. */
export type Watch<State> = (owner: string, publish: Publish<State>) => () => void;

export type LiveSource<State> = {
  /** What to show before the first answer; `last` is what the owner before has left. */
  start: (owner: string | null, last?: State) => State;
  /** Fetched when first needed: no page waits for the backend's client before its first paint. */
  load: () => Promise<Watch<State>>;
  /** What changes when that cannot be fetched. */
  failed?: Partial<State>;
};

/** What the listeners of one owner have told. Another owner, or none, starts afresh in the same rendering. */
export function useLive<State extends object>(source: LiveSource<State>, owner: string | null): State {
  const [{ session, state }, setLive] = useState(() => ({ session: { owner }, state: source.start(owner) }));
  if (session.owner !== owner) setLive({ session: { owner }, state: source.start(owner, state) });

  useEffect(() => {
    const { owner } = session;
    if (!owner) return;
    let isOver = false;
    let close = () => {};
    // A late answer finds another session and is dropped.
    const publish: Publish<State> = (change) =>
      setLive((now) => (now.session === session ? { session, state: { ...now.state, ...change } } : now));
    untilLoaded(source.load, () => publish(source.failed ?? {})).then((watch) => {
      if (!isOver) close = watch(owner, publish);
    });
    return () => {
      isOver = true;
      close();
    };
  }, [source, session]);

  return state;
}
