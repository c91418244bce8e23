import { useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { useFocusEffect } from '@/router';
import type { CommitmentLock } from '@/services/applications/accountFields';
import { basvuruyaDevamEdilsinMi } from '@/services/applications/basvuruyaDevamEdilsinMi';
import { newApplication } from '@/services/applications/newApplication';
import { sendApplication } from '@/services/applications/sendApplication';
import type { JobPost } from '@/services/jobs/jobPost';
import { readTime } from '@/utils/dates/readTime';
import { codeOf } from '@/utils/errorFields';
import { isCompanyRole } from '@/utils/isCompanyRole';
import type { Applicant } from './BasvuruEksikModal';
import { useBasvuruEksikModal } from './useBasvuruEksikModal';

/** How a press on the button has ended. */
export type Outcome =
  | { how: 'sent' | 'left' | 'asGuest' | 'asCompany' | 'withoutConsent' | 'sentEarlier' }
  | { how: 'bound'; until: number; companyName?: string }
  | { how: 'failed'; error: unknown };

/** Where somebody applies: the post's own page, or the sheet over another screen. */
export type ApplyingPlace = {
  job: JobPost;
  /** As the company's account has it now, where that is read. */
  companyName?: string;
  user: Applicant | null;
  matchScore: number;
  isApplied: boolean;
  /** Asks the backend just before sending. */
  hasEarlier: (user: Applicant) => Promise<boolean>;
  /** Who accepted an interview applies nowhere else until it is over. */
  commitment?: CommitmentLock;
  profileGit: () => void;
  onOutcome: (outcome: Outcome) => void;
};

/** The access rules refuse a second application too. */
function unlessCutOff(error: unknown) {
  if (codeOf(error) === 'unavailable') throw error;
  return false;
}

/** The way from the press on the button to the stored application. */
export function useApplying({ user, isApplied, onOutcome, ...place }: ApplyingPlace) {
  const { sor, eleman } = useBasvuruEksikModal(user);
  const { busy, run } = useBusy();
  const [consent, setConsent] = useState(false);
  // Whose application is there: somebody else may sign in, in another tab, while the post stays open.
  const [appliedBy, setAppliedBy] = useState<string>();
  const applied = isApplied || (user !== null && appliedBy === user.uid);
  useFocusEffect(() => () => setConsent(false), []); // given for one visit

  async function attempt(): Promise<Outcome> {
    if (!user) return { how: 'asGuest' };
    if (isCompanyRole(user.role)) return { how: 'asCompany' };
    if (applied) return { how: 'left' };
    if (!consent) return { how: 'withoutConsent' };
    const { job, companyName, matchScore, commitment, profileGit } = place;
    if (!(await basvuruyaDevamEdilsinMi({ user, job, matchScore, sor, profileGit }))) return { how: 'left' };
    const until = readTime(commitment?.lockedUntil);
    if (until !== null && until > Date.now()) return { how: 'bound', until, ...commitment };
    try {
      if (await place.hasEarlier(user).catch(unlessCutOff)) return { how: 'sentEarlier' };
      const isNew = await sendApplication(newApplication({ job, user, matchScore, companyName }));
      return { how: isNew ? 'sent' : 'sentEarlier' };
    } catch (error) {
      return { how: 'failed', error };
    }
  }

  return {
    consent,
    setConsent,
    applied,
    /** From the first press on, whatever is asked in between. */
    busy,
    apply: () =>
      run(async () => {
        const outcome = await attempt();
        if (outcome.how === 'sent' || outcome.how === 'sentEarlier') setAppliedBy(user?.uid);
        onOutcome(outcome);
      }),
    /** The profile check's dialog. */
    eleman,
  };
}
