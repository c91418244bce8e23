import { useEffect, useRef, useState } from 'react';
import { useFocusEffect } from '@/router';
import type { Application } from '@/services/applications/application';
import { handshakeCountSource, handshakesSource } from '@/services/applications/companyHandshakes';
import { useLive } from '@/services/backend/useLive';
import type { LoadedList } from '@/utils/loading';

const NOT_READ: LoadedList<Application> = { items: [], status: 'loading' };

type Reason = {
  /** Their list is shown: from then on it is live. Hundreds may be under way, and mostly their number is enough. */
  isListed: boolean;
  /** Somebody may be asking for further ones. */
  isChanging: boolean;
};

/** The company's interviews that are under way; nothing is read for null. */
export function useHandshakes(companyUid: string | null, { isListed, isChanging }: Reason) {
  const [isRead, setIsRead] = useState(isListed);
  if (isListed && !isRead) setIsRead(true);
  const live = useLive(handshakesSource, isRead ? companyUid : null);
  const { counted, reload } = useLive(handshakeCountSource, companyUid);
  // What other screens have left on this device would pass for the whole list, and then grow.
  const isPart = live.status === 'loading' && live.items.length < (counted ?? 0);
  const handshakes = isRead && !isPart ? live : NOT_READ;
  useEffect(() => (isChanging ? reload : undefined), [isChanging, reload]);
  const isBack = useRef(false);
  useFocusEffect(() => {
    if (isBack.current) reload?.();
    isBack.current = true;
  }, [reload]);
  return { handshakes, count: handshakes.status === 'ready' ? handshakes.items.length : counted };
}
