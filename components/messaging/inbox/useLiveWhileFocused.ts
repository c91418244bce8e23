import { useState } from 'react';
import { useFocusEffect } from '@/router';
import type { LiveSource } from '@/services/liveData/useLive';
import { untilLoaded } from '@/utils/keepTrying';

/** As `useLive`, but closed while another screen is the current one: what was told last stays. */
export function useLiveWhileFocused<State extends object>(source: LiveSource<State>, owner: string): State {
  const [state, setState] = useState(() => source.start(owner));
  useFocusEffect(() => {
    let isOver = false;
    let close = () => {};
    untilLoaded(source.load).then((watch) => {
      if (isOver) return;
      const publish = (change: Partial<State>) => setState((now) => ({ ...now, ...change }));
      close = watch(owner, publish, () => {});
    });
    return () => {
      isOver = true;
      close();
    };
  }, [source, owner]);
  return state;
}
