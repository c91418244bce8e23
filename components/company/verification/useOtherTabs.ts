import { useEffect, useRef, useState } from 'react';

type Word = {
  from: string;
  isSending?: boolean;
  /** Wants to hear who else is there. */
  asks?: boolean;
  isGone?: boolean;
};

/**
 * The same registration in other tabs of this browser: the confirmation letter opens a second one, and both are led to
 * its screen. Who closes one of them has not left.
 */
export function useOtherTabs(uid: string, isSending: boolean) {
  /** By tab, whether papers or a request are on their way from there. */
  const [others, setOthers] = useState<ReadonlyMap<string, boolean>>(new Map());
  const tell = useRef((_: Omit<Word, 'from'>) => {});
  const isSendingNow = useRef(isSending);

  useEffect(() => {
    const from = crypto.randomUUID();
    const channel = new BroadcastChannel(`keldo-registration-${uid}`);
    tell.current = (word) => channel.postMessage({ from, ...word } satisfies Word);
    channel.onmessage = ({ data }: MessageEvent<Word>) => {
      setOthers((before) => {
        const now = new Map(before);
        if (data.isGone) now.delete(data.from);
        else now.set(data.from, data.isSending ?? false);
        return now;
      });
      if (data.asks) tell.current({ isSending: isSendingNow.current });
    };
    tell.current({ asks: true, isSending: isSendingNow.current });
    const leave = () => tell.current({ isGone: true });
    addEventListener('pagehide', leave);
    return () => {
      removeEventListener('pagehide', leave);
      leave();
      tell.current = () => {};
      channel.close();
      setOthers(new Map());
    };
  }, [uid]);
  useEffect(() => {
    isSendingNow.current = isSending;
    tell.current({ isSending });
  }, [isSending]);
  return { areOpen: others.size > 0, areSending: [...others.values()].includes(true) };
}
