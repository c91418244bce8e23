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
      if (!isOver) close = watch(owner, (change) => setState((now) => ({ ...now, ...change })));
    });
    return () => {
      isOver = true;
      close();
    };
  }, [source, owner]);
  return state;
}
