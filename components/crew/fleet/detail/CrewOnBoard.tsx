/*
 * Shows who is aboard one ship and how far each contract has run, or a single sentence when nobody
 * is. The caller has already picked the people, and the title counts that same list. Each row
 * hands its member to calculateProgress and turns the answer into a colour and a short text.
 * Nothing is kept between renders.
 */
import { Users } from 'lucide-react';
import { Panel } from '@/components/ui/figures/Panel';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { calculateProgress } from '@/utils/crew/calculateProgress';

/**
 * The ring goes round the initial and the ink colours the rank, so both tell the same state.
 */
const TONES = {
  calm: { ring: 'ring-emerald-500', ink: 'text-ok' },
  soon: { ring: 'ring-yellow-500', ink: 'text-yellow-800 dark:text-yellow-400' },
  over: { ring: 'ring-red-500', ink: 'text-danger' },
};

export const CrewOnBoard = ({ onBoard }: { onBoard: readonly CrewMember[] }) => (
  <Panel
    icon={Users}
    title={tx('Mevcut Donatım ve Slot Durumu ({shipCrewSayisi})', { shipCrewSayisi: onBoard.length })}
  >
    {onBoard.length === 0 ? (
      <p className="py-2 text-ink-sub text-sm">{tx('Gemide personel bulunmuyor.')}</p>
    ) : (
      <ul className="divide-y divide-line">
        {onBoard.map((member) => (
          <ShipCrewRow key={member.id} member={member} />
        ))}
      </ul>
    )}
  </Panel>
);

function ShipCrewRow({ member }: { member: CrewMember }) {
  // With an empty name the circle stays blank. The name is spread by code points, so a first
  // character outside the basic plane is not cut in half.
  const { name = '', rank, joinDate = '', contractMonths } = member;
  // `||` rather than a default, so that an empty contractMonths also counts as '6'.
  const { isCritical, daysLeft = 0, text } = calculateProgress(joinDate, contractMonths || '6', member);
  // daysLeft matters only once isCritical is set: 12 days left gives 'soon', 0 or a missing number
  // gives 'over'. Without isCritical the tone is 'calm' whatever the days.
  const { ring, ink } = TONES[!isCritical ? 'calm' : daysLeft > 0 ? 'soon' : 'over'];
  return (
    <li className="flex min-h-14 items-center gap-x-3 py-2">
      <span
        aria-hidden
        className={`grid size-9 shrink-0 place-items-center rounded-full bg-surface-hover font-bold text-sm ring-2 ${ring}`}
      >
        {[...name][0]}
      </span>
      {/* A warning is longer than the time that is left: it takes a line of its own. */}
      <span className="flex min-w-0 flex-1 flex-wrap items-center gap-x-3 gap-y-0.5">
        <span className="min-w-0 flex-1 basis-40">
          <b className="wrap-break-word block font-semibold text-row">{name}</b>
          <span className={`wrap-break-word block text-[12.5px]/4.5 ${ink}`}>{tx(rank)}</span>
        </span>
        <span className="font-semibold text-[12px]/4 text-ink-sub tabular-nums">{text}</span>
      </span>
    </li>
  );
}
