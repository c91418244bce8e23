/*
 * Draws a candidate's round picture, with the initials of the name as the fallback handed to
 * Picture. The dot needs availableForWork to be exactly true, so an unknown state shows none, just
 * like a no.
 */
import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';
import type { PoolCandidate } from '@/services/talentPool/poolCandidate';
import { firstInitialsOf } from '@/utils/text/initials';

/**
 * A className replaces the default box size and text size altogether, so it must bring both.
 */
type CandidatePhotoProps = { candidate: PoolCandidate; className?: string };

/** A green dot: ready to join. */
export const CandidatePhoto = ({
  candidate: { name, photoURL, availableForWork },
  className = 'size-14 text-h4',
}: CandidatePhotoProps) => (
  <span className={`relative shrink-0 ${className}`}>
    <Picture
      src={photoURL}
      className="size-full rounded-full object-cover"
      fallback={
        <span
          aria-hidden
          className="grid size-full place-items-center rounded-full bg-accent-soft font-bold text-accent-ink"
        >
          {firstInitialsOf(name)}
        </span>
      }
    />
    {availableForWork === true && (
      <i
        role="img"
        aria-label={tx('Müsait')}
        className="absolute right-0 bottom-0 size-3.5 rounded-full bg-emerald-500 ring-[3px] ring-card"
      />
    )}
  </span>
);
