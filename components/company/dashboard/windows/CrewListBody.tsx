/*
 * Shows the crew of the fleet as rows, either all of them or just one side of the split between on
 * board and on leave. A press on a row goes through the leaveFor of the surrounding window.
 */
import { User, Users } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { LongList } from '@/components/ui/lists/LongList';
import { tx } from '@/i18n/tx';
import type { FleetView } from '@/services/staffAssistant/fleetView';
import type { LeaveFor } from './useLeaveFor';

type CrewListBodyProps = {
  kind: 'crew' | 'onboard' | 'onleave';
  crew: FleetView['crewList'];
  leaveFor: LeaveFor;
};

export function CrewListBody({ kind, crew, leaveFor }: CrewListBodyProps) {
  // A filled vessel is what counts as being on board. With 'onleave', vessel '' gives false ===
  // false and stays; a named vessel gives true === false and drops out.
  const listed =
    kind === 'crew' ? crew : crew.filter(({ vessel }) => Boolean(vessel) === (kind === 'onboard'));
  if (listed.length === 0) return <EmptyState icon={Users} title={tx('Personel bulunamadı')} />;
  return (
    <LongList items={listed} height={66}>
      {({ id, name, rank, vessel }) => (
        <ListRow
          key={id}
          onClick={leaveFor(`/(company)/crew?highlightCrewId=${id}`)}
          picture={<IconTile icon={User} tone="neutral" size="sm" round />}
          title={name}
          subtitle={tx(rank)}
          end={<Badge tone={vessel ? 'ok' : 'neutral'}>{vessel || tx('İzinde')}</Badge>}
        />
      )}
    </LongList>
  );
}
