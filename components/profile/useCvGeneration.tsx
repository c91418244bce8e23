/*
 * Has a CV generated from the profile and shows the result, together with the banner and sheets
 * needed on the way. A run checks for a signed-in account, asks back if the profile is thin, then
 * generates within the shared run and opens either the registry sheet or the preview. The registry
 * sheet can deliver a newer CV, which replaces the first and moves on to the preview. A post
 * remembered by useWantedJob can start this too, and closing the preview lets that post go.
 */
import { type ReactNode, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { onDemand } from '@/components/ui/onDemand';
import { useIsShown, useRouter } from '@/router';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Cv } from '@/services/cv/cv';
import { buildCvUserProfile } from '@/services/cv/cvProfile';
import { generateCv } from '@/services/cv/generateCv';
import { failureText } from '@/services/logging/failureText';
import { CV_EDITOR } from '@/utils/profile/profileAddresses';
import type { CvPreviewModalProps } from './cv/CvPreviewModal';
import { GenerationBanner } from './cv/GenerationBanner';
import type { ProfileVisit } from './profileVisit';
import type { RegistrySheetProps } from './registry/RegistrySheet';
import { useWantedJob, type WantedJob } from './useWantedJob';

const CvPreviewModal = onDemand<CvPreviewModalProps>(() => import('./cv/CvPreviewModal'));
const RegistrySheet = onDemand<RegistrySheetProps>(() => import('./registry/RegistrySheet'));

/**
 * The least number of filled items out of materialIn's five. A summary and 3 skills count as 2, so
 * no question is asked; a summary alone counts as 1 and leads to the question. Empty lists don't
 * count, as their length is 0; experience needs its array check because an empty array itself is
 * truthy.
 */
const ENOUGH = 2;

/** Of five things that make a CV worth reading. */
const materialIn = ({ summary, skills, experience, education, gemiadamiData }: AccountDocument) =>
  [
    summary,
    skills?.length,
    Array.isArray(experience) ? experience.length : experience,
    education?.school,
    gemiadamiData,
  ].filter(Boolean).length;

type CvGeneration = {
  /** The post for which a CV is wanted. */
  job: WantedJob | undefined;
  startCvGeneration: () => void;
  /** Banner, sheets and dialogs, drawn over the screen. */
  windows: ReactNode;
};

/** Has a CV written from the profile, and shows it. */
export function useCvGeneration({ account, busy, run }: ProfileVisit): CvGeneration {
  const router = useRouter();
  const isShown = useIsShown();
  const { showAlert } = useAlert();
  // Skips the start while other work is running. The callback names writeCv, a const defined
  // further down, so it must not be called before this render has got past that line.
  const { job, forgetJob } = useWantedJob((id) => !busy && writeCv(id));
  // Stays set after closing, so the sheets remain mounted and can move out with their content.
  const [cv, setCv] = useState<Cv>();
  const [isGenerating, setGenerating] = useState(false);
  // One value for both sheets, so they can't be open together.
  const [opened, setOpened] = useState<'preview' | 'registry'>();
  const close = () => setOpened(undefined);
  /** The post has its CV, so the tab stops offering it. Whoever is on the way to another screen finds it again. */
  const finish = () => {
    close();
    if (isShown()) forgetJob();
  };
  const fail = (message: string) => void showAlert({ type: 'error', title: 'Hata', message });

  const show = (next: Cv, where: typeof opened) => {
    setCv(next);
    setOpened(where);
  };

  // A full enough profile passes without a dialog, as the second half is then never evaluated.
  // Comparing with true means that any other answer counts as a no.
  const isWorthIt = async () =>
    materialIn(account) >= ENOUGH ||
    (await showAlert({
      type: 'confirm',
      title: 'Profilin çok eksik',
      message:
        'CV oluşturulabilir ama profilinde yeterli bilgi yok — deneyim, eğitim ve sertifikaların olmadan CV neredeyse boş çıkacak.\n\nÖnce profilini doldurman çok daha iyi bir CV verir.',
      confirmText: 'Yine de oluştur',
      cancelText: 'Profili doldur',
    })) === true;

  const writeCv = async (jobId = job?.id) => {
    if (!account.uid) return fail('Bu özelliği kullanmak için giriş yapmalısınız.');
    // Asked before run is entered, so the screen isn't marked busy while the question waits for an
    // answer.
    if (!(await isWorthIt())) return;
    const hasWallet = Boolean(account.gemiadamiData?.walletInfo?.number);
    await run(async () => {
      setGenerating(true);
      try {
        const written = await generateCv(buildCvUserProfile(account), jobId);
        // The registry sheet comes first just when the wallet number is missing and the CV calls
        // for it. With a number on file, or a CV that doesn't need one, the preview opens
        // directly.
        show(written, !hasWallet && written.requiresGemiadami ? 'registry' : 'preview');
      } catch (error) {
        const later = hasWallet ? '' : ' Lütfen daha sonra tekrar deneyin.';
        fail(failureText(error, `CV oluşturulamadı.${later}`));
      }
      // Reached after success and failure alike, because the catch above handles the error and
      // doesn't throw again. Otherwise the banner would stay.
      setGenerating(false);
    });
  };

  const print = (shown: Cv) =>
    run(async () => {
      try {
        // The printing code is loaded at the first print, within the try, so a failed download
        // shows the same message as a failed print.
        const { printCv } = await import('./cv/paper/printCv');
        await printCv(shown, account);
      } catch (error) {
        fail(`PDF işlemi başarısız: ${(error as Error).message}`);
      }
    });

  const editProfile = () => {
    close();
    router.push(CV_EDITOR);
  };

  const windows = (
    <>
      {isGenerating && <GenerationBanner job={job} />}
      {cv && (
        <>
          <RegistrySheet
            open={opened === 'registry'}
            onClose={close}
            account={account}
            jobId={job?.id}
            missingFields={cv.missingFields}
            onCv={(written) => show(written, 'preview')}
            onEditProfile={editProfile}
            onReturn={() => setOpened('registry')}
          />
          <CvPreviewModal
            open={opened === 'preview'}
            onClose={finish}
            cv={cv}
            account={account}
            busy={busy}
            onPrint={print}
            onChange={setCv}
            onEditProfile={editProfile}
          />
        </>
      )}
    </>
  );
  // The arrow function keeps a click event from arriving as jobId; without an argument writeCv
  // takes the id of the wanted post, if there is one.
  return { job, startCvGeneration: () => writeCv(), windows };
}
