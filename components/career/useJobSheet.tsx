/*
 * Turns a press on a job card in an answer into an open detail sheet, or into an alert when no
 * post is found or the server is not reached. `open` looks the card up with `findJob`, first
 * noting it in `pressed`; the result counts only if that card is still noted and the screen is
 * still shown. The hook returns the sheet as an element, or null, for the caller to place,
 * together with `open`.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { onDemand } from '@/components/ui/onDemand';
import { useIsShown } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import type { JobCard } from '@/services/career/answerCards';
import type { CardJob, MarketSnapshot } from '@/services/career/marketSnapshot';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import type { CareerTab } from './head/CareerTabSwitcher';

type JobSheetProps = Parameters<typeof import('@/components/jobs/detail/JobDetailSheet').JobDetailSheet>[0];
/**
 * `onDemand` is given a module with a default export, while the sheet's own module has a named
 * one.
 */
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
  // Posts applied for from this sheet, added to the known applications so that the sheet counts
  // them at once.
  const [sent, setSent] = useState<readonly string[]>([]);
  const market = snapshot?.jobs;
  const pressed = useRef<JobCard>(undefined);
  const isShown = useIsShown();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever has turned to the other tab stays there
  useEffect(() => {
    // Forgetting the card makes a running lookup end without effect, even if one comes back to the
    // first tab before it is done. A sheet that is already open stays open.
    pressed.current = undefined;
  }, [tab]);

  const open = useCallback(
    async (card: JobCard) => {
      // Compared by identity later, so the last press wins: after A and then B, the result for A
      // is dropped, alert included.
      pressed.current = card;
      // Both outcomes become values: no match gives `NOT_FOUND`, while a failed import or lookup
      // gives `UNREACHED`. Neither has an `id`, and that tells them from a post below.
      const found = await import('./findJob')
        .then(({ findJob }) => findJob(card, market ?? []))
        .then(
          (job) => job ?? NOT_FOUND,
          () => UNREACHED,
        );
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
