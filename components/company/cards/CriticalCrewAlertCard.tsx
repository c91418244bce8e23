/*
 * Warns of crew members with a problem: a red card with a count, a row for each person named and a
 * box of urgent actions. Its data is cast from the answer without a check, and missing parts are
 * taken as none.
 */
import { TriangleAlert } from 'lucide-react';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { joinFilled } from '@/utils/text/joinFilled';
import { Advice } from './Advice';
import { CardFrame } from './CardFrame';
import type { CardProps } from './cardProps';

type Alert = {
  /**
   * Comes separately from the list and is not derived from it: a count of 5 with three entries
   * shows 5 in the band above three rows.
   */
  criticalCount?: number;
  criticalList?: readonly { name?: string; rank?: string; vessel?: string; issue?: string }[];
  urgentActions?: readonly string[];
};

export function CriticalCrewAlertCard({ data }: CardProps) {
  // Governs the footer button alone; the names and issues are shown either way.
  const seesCrew = useIsPermitted('crew');
  // `urgentActions` needs no default here, because `Advice` draws nothing when its lines are
  // missing. A count of 0 is turned into undefined below, since the frame would otherwise show the
  // 0.
  const { criticalCount = 0, criticalList = [], urgentActions } = data as Alert;
  return (
    <CardFrame
      wide
      icon={TriangleAlert}
      title={tx('Kritik Personel Uyarısı')}
      tone="red"
      mark={criticalCount > 0 ? criticalCount : undefined}
      footer={
        seesCrew && (
          <Button tone="accent" href="/(company)/crew?fromAI=true">
            {tx('🚨 Personele Git')}
          </Button>
        )
      }
    >
      <ul className="space-y-2">
        {criticalList.map(({ name, rank, vessel, issue }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two people may have one name
          <li key={place} className="rounded-xl bg-danger-soft p-3">
            <b className="block font-semibold">{name}</b>
            <span className="block text-[13px]/5 text-ink-sub">{joinFilled([tx(rank), vessel], ' · ')}</span>
            <span className="block font-semibold text-[13px]/5 text-danger">{issue}</span>
          </li>
        ))}
      </ul>
      <Advice title={tx('Acil Aksiyonlar')} mark="!" tone="orange" lines={urgentActions} />
    </CardFrame>
  );
}
