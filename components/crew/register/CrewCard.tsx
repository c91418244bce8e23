/*
 * Draws one person of the crew as a card that opens them when pressed. Ship, progress, relief and
 * due papers arrive already derived in a `CrewEntry`, so nothing here works out dates. Presses go
 * back to the parent through `onOpen` and `onRelief`. The contract bar needs a ship, and uploads,
 * due papers and the relief button take room just when there is something to show.
 */
import { FileCheck2, Ship, TriangleAlert, UserSearch } from 'lucide-react';
import { memo, useId } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { CrewInitial } from './CrewInitial';
import type { CrewEntry } from './crewEntry';

/**
 * A critical state wins over the mark of the source: a critical member from 'keldo' gets the red
 * border, not the orange one.
 */
const frameOf = ({ progress, member }: CrewEntry) => {
  if (progress.isCritical) return 'border-red-500/70';
  return member.source === 'keldo' ? 'border-orange-400/80 dark:border-orange-500/60' : 'border-line';
};

/**
 * The card is memoized, so a render of the list skips it while all three props keep their
 * identity. Inline arrow functions for the callbacks would undo that.
 */
type CrewCardProps = {
  entry: CrewEntry;
  onOpen: (member: CrewMember) => void;
  onRelief: (rank: string) => void;
};

/** Who, where, how long; beneath it only what needs a hand. */
export const CrewCard = memo(function CrewCard({ entry, onOpen, onRelief }: CrewCardProps) {
  // Ties the press layer to the heading, so that the layer is announced by the person's name. An
  // id of its own is needed because many cards stand on one page.
  const nameId = useId();
  const { member, progress, isOnBoard, isReliefDue } = entry;
  // The count matters only for a member with a `userUid`. A missing uid or count becomes the
  // number 0, which the test `uploads > 0` below then hides.
  const uploads = (member.userUid && member.uploadedDocCount) || 0;
  return (
    <article
      className={`relative flex min-w-0 flex-col rounded-2xl border bg-card p-4 text-ink lg:max-xl:p-3.5 shadow-card transition-shadow duration-150 hover:shadow-float md:min-h-36 ${frameOf(entry)}`}
    >
      <PressLayer aria-labelledby={nameId} onClick={() => onOpen(member)} />
      <div className="flex items-center gap-3 lg:max-xl:gap-2.5">
        <CrewInitial
          name={member.name}
          isCritical={progress.isCritical}
          isOnBoard={isOnBoard}
          className="size-11 text-h4 lg:max-xl:size-9 lg:max-xl:text-sm"
        />
        <div className="min-w-0 flex-1">
          <h2 id={nameId} className="truncate font-bold text-body">
            {member.name}
          </h2>
          <p className="truncate text-[13px]/5 text-ink-sub">{member.rank && tx(member.rank)}</p>
        </div>
      </div>
      <div className="mt-3 flex flex-wrap items-center gap-2">
        <span className="flex min-w-0 flex-1 basis-38 items-center gap-2 font-medium text-row">
          <Ship aria-hidden className="size-4 shrink-0 text-ink-sub" />
          <span className={`wrap-break-word min-w-0 ${isOnBoard ? '' : 'text-ink-sub'}`}>
            {member.vessel || tx('Atanmamış')}
          </span>
        </span>
        <StateBadge isOnBoard={isOnBoard} isCritical={progress.isCritical} />
      </div>
      {isOnBoard && <Contract progress={progress} />}
      <div className="flex flex-wrap items-center gap-x-3 not-empty:mt-3 gap-y-3">
        {uploads > 0 && (
          <p className="flex items-center gap-1.5 text-caption text-ink-sub">
            <FileCheck2 aria-hidden className="size-4 text-ok" />
            {tx('{uploadedCount} Belge Yüklendi', { uploadedCount: uploads })}
          </p>
        )}
        <DuePapers entry={entry} />
        {isReliefDue && (
          <Button
            size="sm"
            tone="accent"
            icon={UserSearch}
            className="ml-auto"
            onClick={() => onRelief(member.rank ?? '')}
          >
            {tx('Relyef Bul')}
          </Button>
        )}
      </div>
    </article>
  );
});

/**
 * Being without a ship is tested first, so somebody on leave reads İZİNDE even when critical; the
 * red then shows in the border and the initial instead.
 */
function StateBadge({ isOnBoard, isCritical }: { isOnBoard: boolean; isCritical: boolean }) {
  if (!isOnBoard)
    return (
      <Badge tone="neutral" dot>
        {tx('İZİNDE')}
      </Badge>
    );
  return (
    <Badge tone={isCritical ? 'danger' : 'ok'} dot>
      {isCritical ? tx('KRİTİK') : tx('AKTİF')}
    </Badge>
  );
}

/**
 * The bar gets the exact percentage and the figure beside it the rounded one: 49.6 reads as 50%.
 * The text of `progress` appears for critical members only, and not when it is empty.
 */
const Contract = ({ progress: { percent, isCritical, text } }: Pick<CrewEntry, 'progress'>) => (
  <div className="mt-3">
    <div className="flex items-center gap-3 text-caption">
      <span className="text-ink-sub">{tx('Kontrat')}</span>
      <ProgressBar
        value={percent}
        label={tx('Kontrat')}
        tone={isCritical ? 'danger' : 'ok'}
        size="sm"
        className="flex-1"
      />
      <b className="font-bold tabular-nums">{Math.round(percent)}%</b>
    </div>
    {isCritical && text && (
      <p className="mt-1.5 flex items-start gap-1.5 font-semibold text-caption text-danger">
        <TriangleAlert aria-hidden className="mt-px size-3.5 shrink-0" />
        {text}
      </p>
    )}
  </div>
);

function DuePapers({ entry: { expiredDocs, expiringDocs } }: { entry: CrewEntry }) {
  // With nothing due no element is rendered. If uploads and relief are absent too, the parent row
  // stays empty and its `not-empty:mt-3` adds no gap.
  if (expiredDocs.length + expiringDocs.length === 0) return null;
  // One expired paper is enough for the red ground and the heading Kritik Belgeler. Papers that
  // are merely expiring are then listed in the same box, after the expired ones.
  const [ground, ink] =
    expiredDocs.length > 0 ? ['bg-danger-soft', 'text-danger'] : ['bg-warn-soft', 'text-warn'];
  return (
    <div className={`w-full rounded-xl px-3 py-2.5 text-caption ${ground}`}>
      <b className={`font-bold ${ink}`}>
        {expiredDocs.length > 0 ? tx('Kritik Belgeler') : tx('Yaklaşan Belgeler')}
      </b>
      <ul className="mt-1 space-y-0.5 font-normal">
        {expiredDocs.map(({ name }) => (
          <li key={name}>{tx('🔴 {name} (Süresi Doldu!)', { name: tx(name) })}</li>
        ))}
        {expiringDocs.map(({ name, daysLeft }) => (
          <li key={name}>{tx('⚠️ {name} ({v1} gün kaldı)', { name: tx(name), v1: daysLeft })}</li>
        ))}
      </ul>
    </div>
  );
}
