import { StoredRow } from '@/components/ui/StoredRow';
import type { ExperienceEntry } from '@/utils/profile/experience';
import { joinFilled } from '@/utils/text/joinFilled';

type ExperienceRowProps = {
  entry: ExperienceEntry;
  onRemove: () => void;
  /** Facts of the ship, in one text. */
  ship?: string;
};

/** One contract: as what, where, how long. */
export function ExperienceRow({ entry, onRemove, ship }: ExperienceRowProps) {
  const { position, vesselName, company, lastCompany, duration } = entry;
  const where = joinFilled([vesselName, company || lastCompany], ' · ');
  const facts = joinFilled([duration && `${duration} ay`, ship], ' · ');
  return (
    <StoredRow name={position || where} onRemove={onRemove}>
      <p className="font-bold">{position}</p>
      {where && <p className="text-ink-sub">{where}</p>}
      <p className="text-[12.5px]/5 text-ink-sub tabular-nums">{facts}</p>
    </StoredRow>
  );
}
