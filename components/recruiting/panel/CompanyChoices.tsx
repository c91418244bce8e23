/*
 * Draws the column of actions a company can take on one application, from taking the applicant
 * aboard to telling them a status. Which buttons appear follows from the application's status, its
 * contactUnlocked flag and the stamp the candidate sees. Each press goes straight to a handler in
 * the shared actions object. Nothing is remembered here, so the star and the marked stamp change
 * only when new props come in.
 */
import { Ship, Star, UserX } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { CANDIDATE_STAMPS, MANUAL_STAMP_IDS } from '@/utils/applications/applicationStatus';
import { isContactVisible, isOver } from '@/utils/applications/statusFacts';
import type { ApplicantActions } from '../useApplicantActions';

/** Icons and words under one another. */
const CHOICE =
  'min-h-12 w-full justify-start! gap-3! whitespace-normal! text-balance px-4! text-left! [&>svg]:size-5';

/**
 * The application decides what is offered, while the actions carry the handlers together with the
 * busy and isBackup flags.
 */
type CompanyChoicesProps = { application: Application; actions: ApplicantActions };

/** What the company may do at nearly every stage. */
export function CompanyChoices({ application, actions }: CompanyChoicesProps) {
  // Adding to the crew is offered when contactUnlocked is exactly true or when the status already
  // makes contact details visible. Either one is enough, so an unlocked application keeps the
  // button even at a status that would hide the details.
  const { status, contactUnlocked, candidateVisibleStamp } = application;
  const { isBackup } = actions;
  // Rejecting disappears once the status counts as over, whereas the backup list and the stamps
  // stay at every status. Only the reject button shows the busy flag.
  return (
    <div className="space-y-2.5">
      {(contactUnlocked === true || isContactVisible(status)) && (
        <Button
          icon={Ship}
          className={`${CHOICE} border border-ok-line bg-ok-soft! text-ok! hover:border-ok`}
          onClick={actions.openAddToCrewForm}
        >
          {tx('Personel Olarak Gemiye Ekle')}
        </Button>
      )}
      {!isOver(status) && (
        <Button
          tone="danger"
          icon={UserX}
          className={`${CHOICE} bg-card!`}
          busy={actions.busy}
          onClick={actions.rejectOrCancelApplicant}
        >
          {tx('Reddet / Süreci İptal Et')}
        </Button>
      )}
      <Pressable
        onClick={actions.toggleBackupCandidate}
        className="press flex min-h-14 w-full items-center gap-3 rounded-xl border border-line bg-card px-4 py-2 text-left hover:bg-surface-hover"
      >
        <Star
          aria-hidden
          className={`size-5 shrink-0 ${isBackup ? 'fill-yellow-400 text-yellow-500' : 'text-ink-sub'}`}
        />
        <span>
          <span className="block font-semibold text-sm">
            {isBackup ? tx('Yedek Listesinden Çıkar') : tx('Yedek Listesine Ekle')}
          </span>
          <span className="block text-caption text-ink-sub">{tx('adaya bildirilir')}</span>
        </span>
      </Pressable>
      {/* biome-ignore lint/a11y/useSemanticElements: a legend would not keep its distance */}
      <div role="group" aria-label={tx('Adaya Durum Bildir')} className="pt-2.5">
        <h3 className="mb-2 font-bold text-[15px]/5">{tx('Adaya Durum Bildir')}</h3>
        <div className="grid cramped:grid-cols-1 grid-cols-2 gap-2 @min-[760px]:grid-cols-1">
          {MANUAL_STAMP_IDS.map((stamp) => {
            // The application holds a single visible stamp, so at most one of these buttons is
            // marked, and none is while no stamp is set. The marked one can still be pressed and
            // then sends the same stamp again.
            const isSet = stamp === candidateVisibleStamp;
            // The mark is given twice, as colour for the eye and as aria-pressed for screen
            // readers. Both come from the same flag and must stay together.
            return (
              <Pressable
                key={stamp}
                aria-pressed={isSet}
                onClick={() => actions.setCandidateStamp(stamp)}
                className={`press min-h-12 text-balance rounded-xl border px-3 py-2 font-semibold text-[13px]/4.5 ${isSet ? 'border-accent-line bg-accent-soft text-accent-ink' : 'border-line bg-card text-ink-sub hover:text-ink'}`}
              >
                <span className="line-clamp-2">{tx(CANDIDATE_STAMPS[stamp].label)}</span>
              </Pressable>
            );
          })}
        </div>
      </div>
    </div>
  );
}
