import { useEffect, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useCandidateData } from '@/components/core/CandidateDataProvider';
import { useBusy } from '@/components/core/useBusy';
import { tarihMetni } from '@/i18n/tarihMetni';
import { tx, txk } from '@/i18n/tx';
import { useFocusEffect, useRouter } from '@/router';
import { isCompanyRole, type Profile } from '@/services/account/accountDocument';
import type { Application } from '@/services/applications/application';
import { basvuruyaDevamEdilsinMi } from '@/services/applications/basvuruyaDevamEdilsinMi';
import { codeOf, hasApplied, sendApplication } from '@/services/applications/sendApplication';
import { trackEvent } from '@/services/gamification/trackEvent';
import { companyNameOf, type JobPost } from '@/services/jobs/jobPost';
import { readTime } from '@/utils/dates/readTime';
import { rankMatchScore } from '@/utils/jobs/matchScore';
import { useBasvuruEksikModal } from './useBasvuruEksikModal';

const FAILURES: Record<string, string> = {
  'permission-denied': txk('Bu ilana başvuru yetkiniz yok. Profilinizi kontrol edip tekrar deneyin.'),
  unavailable: txk('Sunucuya ulaşılamadı. Bağlantınızı kontrol edip tekrar deneyin.'),
  'not-found': txk('İlan bulunamadı; kaldırılmış olabilir.'),
};
const OTHER_FAILURE = txk('Başvurunuz gönderilemedi. Lütfen tekrar deneyin.');

/** Who accepted an interview applies nowhere else until it is over. Null when nothing stands in the way. */
function commitmentOf({ activeApplicationLock: lock }: Profile): string | null {
  const until = readTime(lock?.lockedUntil);
  if (until === null || until <= Date.now()) return null;
  const lockUntilStr = tarihMetni(new Date(until), {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });
  return tx(
    '🔒 Aktif Taahhüt\n\n{v1} ile görüşme süreciniz devam ettiğinden yeni başvuru yapamazsınız.\n\nGörüşme tarihine kadar: {lockUntilStr}',
    { v1: lock?.companyName || tx('Bir şirket'), lockUntilStr },
  );
}

/** Both totals with the one that has just been sent. */
function rewardOf(earlier: readonly Application[]) {
  const midnight = new Date().setHours(0, 0, 0, 0);
  const today = earlier.filter(({ appliedAt }) => (readTime(appliedAt) ?? 0) >= midnight);
  return {
    type: 'application' as const,
    metadata: {
      description: 'İş başvurusu yapıldı',
      totalApplications: earlier.length + 1,
      dailyApplications: today.length + 1,
    },
  };
}

/** The way from the press on the button to the stored application. */
export function useApplying(job: JobPost, seafarer: Profile | null, onSent: () => void) {
  const router = useRouter();
  const { showAlert } = useAlert();
  const { applications } = useCandidateData();
  const { sor, eleman } = useBasvuruEksikModal(seafarer);
  const { busy, run } = useBusy();
  const [consent, setConsent] = useState(false);
  const uid = seafarer?.uid;
  // Whose application is there: somebody else may sign in, in another tab, while the post stays open.
  const [appliedBy, setAppliedBy] = useState<string>();
  useFocusEffect(() => () => setConsent(false), []); // given for one visit

  useEffect(() => {
    if (!uid) return;
    let isOver = false;
    hasApplied(job.id, uid).then(
      (found) => !isOver && found && setAppliedBy(uid),
      () => {},
    );
    return () => {
      isOver = true;
    };
  }, [job.id, uid]);

  const warn = (title: string, message: string) => showAlert({ type: 'warning', title, message });
  const tellOfEarlierOne = () => {
    setAppliedBy(uid);
    alert(tx('Bu ilana zaten başvuru yaptınız.'));
  };

  const applyAs = async (user: Profile) => {
    if (isCompanyRole(user.role)) return warn(tx('Uyarı'), tx('Şirket hesapları başvuru yapamaz.'));
    if (!consent)
      return warn(
        tx('Onay Gerekli'),
        tx('Başvuru yapabilmek için profil bilgilerinin bu şirketle paylaşılmasına izin vermen gerekiyor.'),
      );
    const matchScore = rankMatchScore(user, job);
    const profileGit = () => router.push('/career?tab=edit');
    if (!(await basvuruyaDevamEdilsinMi({ user, job, matchScore, sor, profileGit }))) return;
    const commitment = commitmentOf(user);
    if (commitment) return alert(commitment);
    if (await hasApplied(job.id, user.uid).catch(() => false)) return tellOfEarlierOne();
    try {
      const application = {
        jobId: job.id,
        jobTitle: job.title || job.position,
        companyUid: job.companyUid,
        companyName: companyNameOf(job) || 'Şirket',
        candidateUid: user.uid,
        candidateName: user.name || user.email || undefined,
        matchScore,
      };
      if (!(await sendApplication(application, { onlyWhilePosted: true }))) return tellOfEarlierOne();
      setAppliedBy(uid);
      onSent();
      trackEvent(user.uid, rewardOf(applications), user).catch(() => {});
    } catch (error) {
      const message = tx(FAILURES[String(codeOf(error))] ?? OTHER_FAILURE);
      void showAlert({ type: 'error', title: tx('Başvuru Gönderilemedi'), message });
    }
  };

  return {
    consent,
    setConsent,
    applied: uid !== undefined && appliedBy === uid,
    /** From the first press on, whatever is asked in between. */
    busy,
    apply: () => run(async () => void (seafarer && (await applyAs(seafarer)))),
    /** The profile check's dialog. */
    eleman,
  };
}
