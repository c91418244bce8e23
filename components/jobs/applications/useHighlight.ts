import { useEffect, useState } from 'react';
import { showNotice } from '@/components/ui/notices';
import { useParams, useWish } from '@/router';
import type { Application } from '@/services/applications/application';
import type { LoadedList } from '@/utils/loading';

export type Highlight = { id: string };

const SHOWN_FOR = 4000;

/** The application that the address asks for, for a while; another object at each arrival. Tells when it is gone. */
export function useHighlight({ items, status }: LoadedList<Application>) {
  const [highlight, setHighlight] = useState<Highlight | null>(null);
  const { applicationId } = useParams();
  const isThere = items.some(({ id }) => id === applicationId);
  const grant = ({ applicationId }: { applicationId?: string }) => {
    if (isThere) setHighlight({ id: applicationId! });
    else showNotice('Başvuru bulunamadı. Silinmiş olabilir.', { tone: 'warn' });
  };
  useWish(['applicationId'], grant, isThere || status === 'ready');
  useEffect(() => {
    if (!highlight) return;
    const clearing = setTimeout(setHighlight, SHOWN_FOR, null);
    return () => clearTimeout(clearing);
  }, [highlight]);
  return highlight;
}
