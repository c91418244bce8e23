/*
 * Shows what a profile lacks for a post and turns the visitor's answer into one `EksikKarari`. The
 * list is worked out from the live account on each render, so an upload or a new contract shortens
 * it and may switch the dialog to its ready state. Answers from the buttons pass through `decide`,
 * while closing goes through the guard and counts as `vazgec`. The guard stands between a
 * half-typed contract and anything that would leave it behind.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Check, TriangleAlert } from 'lucide-react';
import { CvUploadCard } from '@/components/documents/CvUploadCard';
import { useNewContract } from '@/components/profile/experience/useNewContract';
import { WorkExperienceEditor } from '@/components/profile/experience/WorkExperienceEditor';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { IconTile } from '@/components/ui/IconTile';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { SCROLLS_ALONG, SCROLLS_WHOLE } from '@/components/ui/overlays/lowWindows';
import { useTypedGuard } from '@/components/ui/overlays/useTypedGuard';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { EksikKarari, EksikSorusu } from '@/services/applications/basvuruyaDevamEdilsinMi';
import { basvuruEksikleri, type Eksik } from '@/utils/applications/basvuruEksikleri';

/**
 * The account document with its `uid` added, which the CV card and the experience editor need for
 * storing.
 */
export type Applicant = AccountDocument & { uid: string };

export type BasvuruEksikModalProps = EksikSorusu & {
  acik: boolean;
  /** The live account document: what is added here leaves the list at once. */
  user: Applicant;
  /**
   * Gets `yinede` to apply as things are, `profil` to go and complete the profile, or `vazgec`
   * when the dialog is closed.
   */
  onKarar: (choice: EksikKarari) => void;
};

/** Tells before an application what the profile lacks, and lets most of it be added on the spot. */
export function BasvuruEksikModal({ acik, user, job, matchScore, onKarar }: BasvuruEksikModalProps) {
  // Not kept in state: a copy would go stale as soon as something is added in the dialog.
  const missing = basvuruEksikleri(user, job, matchScore);
  const contract = useNewContract();
  // `insist` is set here and on the frame alike. Discarding runs `contract.forget`, so the typed
  // contract doesn't come back later, and `guard.settle` is called by the editor after a change.
  const guard = useTypedGuard({
    open: acik,
    onClose: () => onKarar('vazgec'),
    insist: true,
    onDiscard: contract.forget,
  });
  // Decides which editors are shown: with `cv` missing the upload card appears, with `deneyim`
  // missing the contract editor. Other ids appear in the list alone.
  const lacks = (id: Eksik['id']) => missing.some((eksik) => eksik.id === id);
  const isReady = missing.length === 0;
  // Only a contract is typed here: it waits in the profile too, and once it is stored, its form is gone.
  const decide = (choice: EksikKarari) =>
    lacks('deneyim') && choice !== 'profil' ? guard.leaveBy(() => onKarar(choice)) : onKarar(choice);
  // With both editors open the dialog may grow to 620px on wide windows; with one or none it stays
  // at 520px.
  const width = lacks('cv') && lacks('deneyim') ? 'md:max-w-[620px]' : 'md:max-w-[520px]';
  return (
    <DialogFrame
      open={acik}
      onClose={guard.close}
      insist
      backdrop="bg-black/60"
      className={`relative flex max-h-[92dvh] max-w-[480px] flex-col overflow-hidden rounded-3xl md:max-h-[88dvh] ${width}`}
    >
      <Dialog.Close render={<CloseButton className="absolute! top-4 right-4 z-1" />} />
      <div className={SCROLLS_WHOLE}>
        <div {...guard.frame} className={`${SCROLLS_ALONG} p-6`}>
          <IconTile
            icon={isReady ? Check : TriangleAlert}
            tone={isReady ? 'ok' : 'orange'}
            size="lg"
            round
            className="mx-auto"
          />
          <Dialog.Title className="mt-4 text-balance px-8 text-center text-h3">
            {isReady ? 'Profilin Hazır' : 'Profilin Eksik Görünüyor'}
          </Dialog.Title>
          {isReady ? (
            <p className="mt-2 text-center text-[15px]/[22px] text-ink-sub">
              Eksiklerini tamamladın. Başvurunu şimdi gönderebilirsin.
            </p>
          ) : (
            <MissingList missing={missing} />
          )}
          <div className="mt-5 space-y-4 empty:hidden">
            {lacks('cv') && <CvUploadCard uid={user.uid} documents={user.documents} />}
            {lacks('deneyim') && (
              <WorkExperienceEditor uid={user.uid} experience={user.experience} onChanged={guard.settle} />
            )}
          </div>
        </div>
        <footer className="grid shrink-0 gap-2.5 border-line border-t p-5 md:px-6">
          <Choices missing={missing} onKarar={decide} />
        </footer>
      </div>
      {guard.question}
    </DialogFrame>
  );
}

/**
 * True as soon as one lack can be solved in the profile, and false for an empty list.
 * `MissingList` picks its closing advice by it and `Choices` its buttons, so text and buttons
 * agree.
 */
const canBeFixed = (missing: readonly Eksik[]) => missing.some(({ profildeCozulur }) => profildeCozulur);

/**
 * Rows are keyed by `id`, so ids must be unique within the list. It is not rendered for an empty
 * list; the dialog shows its ready text then.
 */
const MissingList = ({ missing }: { missing: readonly Eksik[] }) => (
  <>
    <ul className="mt-4 space-y-2 text-[15px]/[22px] text-ink">
      {missing.map(({ id, metin }) => (
        <li key={id} className="flex gap-2.5">
          <span aria-hidden className="font-bold text-orange-500">
            •
          </span>
          {metin}
        </li>
      ))}
    </ul>
    <p className="mt-4 text-ink-sub text-sm">
      {canBeFixed(missing)
        ? 'Şirketler en çok CV ve iş deneyimi bölümüne bakıyor. Bunları doldurmak birkaç dakika sürer ve başvurunu belirgin şekilde güçlendirir.'
        : 'Firma başvurunu bu haliyle eksik görebilir.'}
    </p>
  </>
);

type ChoicesProps = { missing: readonly Eksik[]; onKarar: (choice: EksikKarari) => void };

/**
 * Offers one or two buttons by what is left. With a CV missing that the profile can solve, both
 * ways are offered; with lacks that it can't solve, applying anyway is the single choice.
 */
function Choices({ missing, onKarar }: ChoicesProps) {
  // Has to come before the next check: `canBeFixed` is false for an empty list too, and a complete
  // profile would then get the button for applying anyway.
  if (missing.length === 0)
    return (
      <Button tone="done" size="lg" onClick={() => onKarar('yinede')}>
        Başvuruyu Gönder
      </Button>
    );
  if (!canBeFixed(missing))
    return (
      <Button tone="orange" size="lg" onClick={() => onKarar('yinede')}>
        Yine de Başvur
      </Button>
    );
  // `profil` passes `decide` without the guard's question, since a typed contract waits in the
  // profile as well.
  return (
    <>
      <Button tone="orange" size="lg" onClick={() => onKarar('profil')}>
        Profilimi Tamamla
      </Button>
      <Button tone="plain" size="lg" onClick={() => onKarar('yinede')}>
        Yine de Başvur
      </Button>
    </>
  );
}
