/*
 * Puts a candidate's name, or the wording in nameless when it is empty, into whatever surrounds
 * it, and adds a badge when the registry data holds a rank.
 */
import { BadgeCheck } from 'lucide-react';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';

type CandidateNameProps = { candidate: PoolCandidate; nameless: string };

/** With a mark for whom the state registry knows. */
export const CandidateName = ({ candidate: { name, gemiadamiData }, nameless }: CandidateNameProps) => (
  <>
    {name || nameless}
    {gemiadamiData?.rank && (
      <BadgeCheck
        aria-label={tx('Doğrulandı')}
        className="mb-0.5 ml-1.5 inline size-[1.15em] text-emerald-600 dark:text-emerald-400"
      />
    )}
  </>
);
