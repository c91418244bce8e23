import { useCallback, useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { onDemand } from '@/components/ui/onDemand';
import { useIsShown } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import { isConnected } from '@/services/backend/connection';
import type { JobCard } from '@/services/career/answerCards';
import {
  type CardJob,
  type MarketSnapshot,
  postIdOfCard,
  withOpinion,
} from '@/services/career/marketSnapshot';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { codeOf } from '@/utils/errorFields';
import { isPublished } from '@/utils/jobs/postFacts';
import type { CareerTab } from './head/CareerTabSwitcher';

type JobSheetProps = Parameters<typeof import('@/components/jobs/detail/JobDetailSheet').JobDetailSheet>[0];
const JobDetailSheet = onDemand<JobSheetProps>(async () => ({
  default: (await import('@/components/jobs/detail/JobDetailSheet')).JobDetailSheet,
}));

const NOT_FOUND = {
  type: 'info',
  title: 'Bilgi',
  message:
    'Bu ilan yapay zekanın pazar analizidir. Tam eşleşen güncel bir kayıt bulunamadı, ancak benzer ilanlar için İş İlanları sayfasına bakabilirsiniz.',
} as const;
const UNREACHED = {
  type: 'error',
  title: 'İlan açılamadı',
  message: 'Sunucuya ulaşılamadı. Bağlantınızı kontrol edip tekrar deneyin.',
} as const;

/** The published post that a card stands for, as it is stored now: an answer may be days old. */
async function findJob(card: JobCard, market: MarketSnapshot['jobs']) {
  const id = postIdOfCard(card, market);
  if (!id) return NOT_FOUND;
  if (!isConnected()) return UNREACHED;
  try {
    const { readJob } = await import('@/services/jobs/readJobPage');
    const job = await readJob(id);
    return job && isPublished(job) ? withOpinion(job, card) : NOT_FOUND;
  } catch (error) {
    return codeOf(error) === 'permission-denied' ? NOT_FOUND : UNREACHED;
  }
}

type JobSheet = {
  tab: CareerTab;
  account: Profile | null;
  snapshot: MarketSnapshot | null;
  onCompleteProfile: () => void;
};

/** Opens the post behind a card of an answer, over the conversation. */
export function useJobSheet({ tab, account, snapshot, onCompleteProfile }: JobSheet) {
  const { showAlert } = useAlert();
  const { items: applications } = useApplications();
  const [job, setJob] = useState<CardJob | null>(null);
  const [sent, setSent] = useState<readonly string[]>([]);
  const market = snapshot?.jobs;
  const pressed = useRef<JobCard>(undefined);
  const isShown = useIsShown();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever has turned to the other tab stays there
  useEffect(() => {
    pressed.current = undefined;
  }, [tab]);

  const open = useCallback(
    async (card: JobCard) => {
      pressed.current = card;
      const found = await findJob(card, market ?? []);
      // On a slow line it would take the place of a later one, or cover another screen.
      if (pressed.current !== card || !isShown()) return;
      if ('id' in found) setJob(found);
      else void showAlert(found);
    },
    [market, showAlert, isShown],
  );
  const sheet = job && (
    <JobDetailSheet
      visible
      job={job}
      user={account}
      onClose={() => setJob(null)}
      myApplications={[...applications.filter(isTakenUp).flatMap(({ jobId }) => jobId ?? []), ...sent]}
      onApplySuccess={(id) => id && setSent((all) => [...all, id])}
      onProfiliTamamla={onCompleteProfile}
    />
  );
  return [sheet, open] as const;
}
