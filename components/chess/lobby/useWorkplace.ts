/*
 * Answers at once with the company and ship known from the account, then with what the crew
 * reader, loaded on demand, returns for them.
 */
import { useEffect, useMemo, useState } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import type { Workplace } from '@/services/crew/readWorkplace';
import { untilLoaded } from '@/utils/keepTrying';

/** The seafarer's company and ship: what the account tells, until the crew records have been read. */
export function useWorkplace(uid: string): Workplace {
  const { userData } = useAuthData();
  const { companyUid = null, vessel = null }: Partial<Workplace> = userData ?? {};
  // Stays the same object while both values do. A new one on every render would restart the effect
  // each time and never match the stored reading.
  const account = useMemo(() => ({ companyUid, vessel }), [companyUid, vessel]);
  const [read, setRead] = useState<{ account: Workplace; workplace: Workplace }>();

  useEffect(() => {
    let isWanted = true;
    void untilLoaded(() => import('@/services/crew/readWorkplace'))
      .then(({ readWorkplace }) => readWorkplace(uid, account))
      .then((workplace) => isWanted && setRead({ account, workplace }));
    return () => {
      isWanted = false;
    };
  }, [uid, account]);

  // A reading made for an earlier account object is passed over in this very render, without
  // waiting for the effect.
  return read?.account === account ? read.workplace : account;
}
