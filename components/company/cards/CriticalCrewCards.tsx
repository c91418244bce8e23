/*
 * Shows critical crew members as a row of cards under a red heading. Unlike the cards with a
 * coloured band, it takes a title and typed members directly rather than untyped action data. Each
 * card asks for the crew permission itself and becomes a link to that person when it is granted.
 */
import { ChevronRight, Clock, Ship, TriangleAlert, User } from 'lucide-react';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { Badge } from '@/components/ui/Badge';
import { CardRow } from '@/components/ui/CardRow';
import { PressLayer } from '@/components/ui/PressLayer';
import { buyukHarf } from '@/i18n/buyukHarf';
import { tx } from '@/i18n/tx';
import type { CriticalMember } from '@/services/staffAssistant/fleetView';

/**
 * The member's id serves as the key of the card and as the target of its link, so it must be
 * unique within the list.
 */
type CriticalCrewCardsProps = { title: string; members: readonly CriticalMember[] };

/**
 * An empty list still leaves the heading standing, as nothing here tests for it. The members keep
 * the order in which they come.
 */
export const CriticalCrewCards = ({ title, members }: CriticalCrewCardsProps) => (
  <section>
    <h2 className="mb-3 flex items-center gap-2 font-bold text-[13px]/5 text-danger tracking-[.03em]">
      <TriangleAlert aria-hidden className="size-4.5 shrink-0" />
      {buyukHarf(title)}
    </h2>
    <CardRow label={tx('Kritik Personel')} width="w-60" gap="gap-3">
      {members.map((member) => (
        <CriticalCard key={member.id} {...member} />
      ))}
    </CardRow>
  </section>
);

/**
 * Someone without a name still gets a link with a spoken label, "Detayları Gör", and someone
 * without a ship gets a text that says so. An empty string counts as missing in both cases because
 * of `||`.
 */
function CriticalCard({ id, name, rank, vessel, issue }: CriticalMember) {
  // Tested twice below, for the link layer and for the line at the foot that invites a press. The
  // two must go together, or the card would promise details it does not open.
  const seesCrew = useIsPermitted('crew');
  return (
    <article className="relative flex h-full flex-col rounded-2xl border border-line bg-card p-4 shadow-card hover:border-line-strong">
      {seesCrew && (
        <PressLayer aria-label={name || tx('Detayları Gör')} href={`/(company)/crew?highlightCrewId=${id}`} />
      )}
      <div className="flex items-center justify-between">
        <span className="grid size-10 place-items-center rounded-full bg-red-100 text-red-800 dark:bg-red-500/20 dark:text-red-300">
          <User aria-hidden className="size-5" />
        </span>
        <Badge tone="danger">{tx('KRİTİK')}</Badge>
      </div>
      <h3 className="mt-3 truncate font-bold text-[15px]/5">{name}</h3>
      <p className="truncate text-[13px]/5 text-ink-sub">{tx(rank)}</p>
      <p className="mt-1.5 flex items-center gap-1.5 text-[13px]/5">
        <Ship aria-hidden className="size-4 shrink-0 text-ink-sub" />
        <span className="truncate">{vessel || tx('Gemi Atanmamış')}</span>
      </p>
      <div className="mt-3 flex-1 rounded-xl bg-danger-soft p-3 text-[12px]/4">
        <p className="flex items-center gap-1.5 text-ink-sub">
          <Clock aria-hidden className="size-3.5" />
          {tx('Tespit Edilen Sorun')}
        </p>
        <b className="mt-1 block font-bold text-danger">{issue}</b>
      </div>
      {seesCrew && (
        <p className="mt-3 flex items-center justify-between font-semibold text-[13px]/5 text-accent-ink">
          {tx('Detayları Gör')}
          <ChevronRight aria-hidden className="size-4" />
        </p>
      )}
    </article>
  );
}
