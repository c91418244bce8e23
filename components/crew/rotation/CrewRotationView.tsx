/*
 * Shows the crew grouped by ship, with a notice above for contracts that end soon and a last card
 * for those on leave. The groups and the notice's entries come from rotationGroups; the people
 * ashore are picked here. All groups go through the same card, which draws a row for each entry
 * and passes a press up to the caller.
 */
import { Anchor, Clock, Ship, TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import type { CrewEntry } from '@/components/crew/register/crewEntry';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import { RotationCrewRow } from './RotationCrewRow';
import { endingSoon, shipGroups } from './rotationGroups';

type CrewRotationViewProps = {
  /** The whole crew, whatever the list's filters say. */
  entries: readonly CrewEntry[];
  /**
   * Gets the member itself and not the entry around it. The rows are memoized, so a function that
   * is new at each render makes them all draw again.
   */
  onCrewPress: (member: CrewMember) => void;
};

/** Who leaves which ship when. */
export function CrewRotationView({ entries, onCrewPress }: CrewRotationViewProps) {
  // Comes before everything else, so an empty crew shows neither a notice nor a card.
  if (entries.length === 0) return <EmptyState icon={Anchor} title={tx('Henüz personel eklenmedi')} />;
  const ashore = entries.filter(({ isOnBoard }) => !isOnBoard);
  return (
    <>
      <EndingSoon entries={endingSoon(entries)} />
      <div className="gap-5 *:mb-4 *:break-inside-avoid lg:columns-2 lg:*:mb-5">
        {shipGroups(entries).map((group) => {
          // Counts whatever makes somebody critical, papers as well as contracts, so it can be
          // higher than the number of contracts that run out. At 0 the comparison below gives
          // false, which React leaves out; the bare number would be drawn as a 0.
          const criticalCount = group.entries.filter(({ progress }) => progress.isCritical).length;
          return (
            <GroupCard
              key={group.ship}
              icon={<Ship aria-hidden className="size-5 shrink-0 text-accent-ink" />}
              title={group.ship}
              entries={group.entries}
              onCrewPress={onCrewPress}
              mark={
                criticalCount > 0 && (
                  <Badge tone="danger" icon={TriangleAlert}>
                    {tx('{criticalCount} kritik', { criticalCount })}
                  </Badge>
                )
              }
            />
          );
        })}
        {ashore.length > 0 && (
          <GroupCard
            icon={<Clock aria-hidden className="size-5 shrink-0 text-ink-sub" />}
            title={tx('İzinde / Görev Bekliyor')}
            entries={ashore}
            onCrewPress={onCrewPress}
          />
        )}
      </div>
    </>
  );
}

/**
 * Names people by the first word of their name: Onur Mendirek becomes Onur. Somebody without a
 * name still counts in the heading and leaves an empty place between the commas.
 */
function EndingSoon({ entries }: { entries: readonly CrewEntry[] }) {
  if (entries.length === 0) return null;
  return (
    <div className="mb-4 flex items-center gap-3 rounded-2xl border border-orange-200 bg-orange-50 p-4 text-orange-900 lg:mb-5 dark:border-orange-500/30 dark:bg-orange-500/10 dark:text-orange-200">
      <Clock aria-hidden className="size-5 shrink-0 text-orange-700 dark:text-orange-300" />
      <div className="min-w-0 xl:flex xl:items-baseline xl:gap-3">
        <h2 className="shrink-0 font-bold text-[15px]/5">
          {tx('{expiringThisMonthSayisi} kontrat 30 gün içinde bitiyor', {
            expiringThisMonthSayisi: entries.length,
          })}
        </h2>
        <p className="text-sm max-xl:mt-0.5">
          {entries.map(({ member }) => member.name?.split(' ')[0]).join(', ')}
        </p>
      </div>
    </div>
  );
}

/**
 * Takes over the view's own props, but entries are those of one group here. The mark is optional,
 * as the card of those on leave has none.
 */
type GroupCardProps = CrewRotationViewProps & { icon: ReactNode; title: string; mark?: ReactNode };

/**
 * The list is the container that its rows measure: they change their layout with the width of the
 * card, not of the window, because two columns make cards narrow on a wide screen too.
 */
const GroupCard = ({ icon, title, mark, entries, onCrewPress }: GroupCardProps) => (
  <section className="overflow-hidden rounded-2xl border border-line bg-card text-ink shadow-card">
    <header className="flex items-center gap-3 border-line border-b bg-surface-alt px-4 py-3">
      {icon}
      <div className="min-w-0 flex-1 lg:flex lg:flex-wrap lg:items-baseline lg:gap-x-2.5">
        <h2 className="wrap-break-word min-w-0 font-bold text-[15px]/5">{title}</h2>
        <p className="shrink-0 font-normal text-caption text-ink-sub tabular-nums">
          {tx('{crewSayisi} personel', { crewSayisi: entries.length })}
        </p>
      </div>
      {mark}
    </header>
    <ul className="@container divide-y divide-line">
      {entries.map((entry) => (
        <RotationCrewRow key={entry.member.id} entry={entry} onPress={onCrewPress} />
      ))}
    </ul>
  </section>
);
