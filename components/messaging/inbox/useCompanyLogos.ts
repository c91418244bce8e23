import { useEffect, useState } from 'react';
import { hasCachedLogo } from '@/services/company/logoCache';
import { quietly } from '@/utils/quietly';

/** Reads the logos that the cache does not know yet. The result changes when they have come. */
export function useCompanyLogos(companyUids: readonly (string | undefined)[]): number {
  const [answers, setAnswers] = useState(0);
  const missing = [...new Set(companyUids)].filter((uid) => uid && !hasCachedLogo(uid)).join(' ');
  useEffect(() => {
    if (!missing) return;
    let isOver = false;
    import('@/services/company/fetchCompany')
      .then(({ fetchCompany }) => Promise.allSettled(missing.split(' ').map(fetchCompany)))
      .then(
        () => !isOver && setAnswers((count) => count + 1),
        quietly, // the initials stay
      );
    return () => {
      isOver = true;
    };
  }, [missing]);
  return answers;
}
