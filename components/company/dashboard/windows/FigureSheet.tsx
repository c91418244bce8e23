/*
 * Opens one figure of the dashboard into the records behind it: ships, crew, critical members or
 * job posts. The sheet itself holds the title, the mark and the foot, while Body chooses the list
 * by kind. One leaveFor is made at the top and handed down, so that a press in any of the lists
 * closes this same sheet before the screen changes. An empty list gives way to a notice of its
 * own.
 */
import { Anchor, Briefcase, CircleCheck, Ship, TriangleAlert, Users } from 'lucide-react';
import { CompanyDataState } from '@/components/core/CompanyDataState';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { Icon, Tone } from '@/components/ui/theme/tones';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship as ShipRecord } from '@/services/ships/ship';
import type { CriticalMember, FleetView } from '@/services/staffAssistant/fleetView';
import { joinFilled } from '@/utils/text/joinFilled';
import type { FigureKind } from '../dashboard';
import { CloseFoot } from './CloseFoot';
import { CrewListBody } from './CrewListBody';
import { type LeaveFor, useLeaveFor } from './useLeaveFor';

/**
 * The Record type asks for a mark for each FigureKind, so a new kind does not compile until it is
 * added here.
 */
const MARKS: Record<FigureKind, { icon: Icon; tone: Tone }> = {
  ships: { icon: Anchor, tone: 'accent' },
  crew: { icon: Users, tone: 'accent' },
  onboard: { icon: Users, tone: 'accent' },
  onleave: { icon: Users, tone: 'accent' },
  critical: { icon: TriangleAlert, tone: 'danger' },
  jobs: { icon: Briefcase, tone: 'accent' },
};

type FigureSheetProps = OverlayProps & { title: string; kind: FigureKind; fleet: FleetView };

/** What a figure of the fleet counts, as it stands now. */
export function FigureSheet({ title, kind, fleet, ...overlay }: FigureSheetProps) {
  const leaveFor = useLeaveFor(overlay.onClose);
  return (
    <Sheet
      {...overlay}
      title={title}
      mark={<IconTile {...MARKS[kind]} size="sm" className="mr-1" />}
      height="max-h-[80%]"
      footer={<CloseFoot onClose={overlay.onClose} />}
    >
      <div className="-mx-3 shrink-0">
        <CompanyDataState>
          <Body kind={kind} fleet={fleet} leaveFor={leaveFor} />
        </CompanyDataState>
      </div>
    </Sheet>
  );
}

/**
 * leaveFor is passed in rather than made again below, as it is tied to the onClose of the sheet.
 */
type BodyProps = { kind: FigureKind; fleet: FleetView; leaveFor: LeaveFor };

function Body({ kind, fleet, leaveFor }: BodyProps) {
  switch (kind) {
    case 'ships':
      return <Ships fleet={fleet} leaveFor={leaveFor} />;
    case 'critical':
      return <CriticalCrew members={fleet.criticalCrewList} leaveFor={leaveFor} />;
    case 'jobs':
      return <Posts posts={fleet.activeJobsList} leaveFor={leaveFor} />;
    default:
      // What is left of kind here is 'crew', 'onboard' or 'onleave', just what CrewListBody
      // accepts. A new FigureKind without a case above would therefore fail the type check on this
      // line.
      return <CrewListBody kind={kind} crew={fleet.crewList} leaveFor={leaveFor} />;
  }
}

/**
 * Crew belong to a ship through its name, not its id: the badge counts members whose vessel equals
 * ship.name exactly, capitals and spaces included. With two members on "A" and one on "B", the row
 * of "A" shows 2. A ship without a type reads 'Gemi'.
 */
const Ships = ({ fleet: { fleetList, crewList }, leaveFor }: Omit<BodyProps, 'kind'>) =>
  fleetList.length === 0 ? (
    <EmptyState icon={Ship} title={tx('Kayıtlı gemi yok')} />
  ) : (
    fleetList.map((ship: ShipRecord) => (
      <ListRow
        key={ship.id}
        onClick={leaveFor('/(company)/fleet')}
        picture={<IconTile icon={Ship} tone="accent" size="sm" />}
        title={ship.name}
        subtitle={tx(ship.type || 'Gemi')}
        end={
          <Badge tone="accent">
            {tx('{listeSayisi} kişi', {
              listeSayisi: crewList.filter(({ vessel }) => vessel === ship.name).length,
            })}
          </Badge>
        }
      />
    ))
  );

type CriticalCrewProps = { members: readonly CriticalMember[]; leaveFor: BodyProps['leaveFor'] };

/**
 * Rows without permission get undefined as onClick, since leaveFor returns no function for them.
 * The issue is shown as it comes, without tx, unlike the rank.
 */
const CriticalCrew = ({ members, leaveFor }: CriticalCrewProps) =>
  members.length === 0 ? (
    <EmptyState icon={CircleCheck} title={tx('Kritik durum yok')} />
  ) : (
    members.map(({ id, name, rank, vessel, issue }) => (
      <ListRow
        key={id}
        onClick={leaveFor(`/(company)/crew?highlightCrewId=${id}`)}
        picture={<IconTile icon={TriangleAlert} tone="danger" size="sm" round />}
        title={name}
        subtitle={joinFilled([tx(rank), vessel], ' · ')}
      >
        <Badge tone="danger">{issue}</Badge>
      </ListRow>
    ))
  );

type PostsProps = { posts: readonly JobPost[]; leaveFor: BodyProps['leaveFor'] };

/**
 * The name of the vessel falls through empty strings too: vesselName '' with vessel 'A' shows 'A',
 * and with both empty '-'. The default of 0 keeps a post without an applicationCount from leaving
 * the number in its badge undefined.
 */
const Posts = ({ posts, leaveFor }: PostsProps) =>
  posts.length === 0 ? (
    <EmptyState icon={Briefcase} title={tx('Aktif ilan yok')} />
  ) : (
    posts.map(({ id, position, vesselName, vessel, applicationCount = 0 }) => (
      <ListRow
        key={id}
        onClick={leaveFor('/(company)/company-jobs')}
        picture={<IconTile icon={Briefcase} tone="accent" size="sm" />}
        title={tx(position)}
        subtitle={vesselName || vessel || '-'}
        end={<Badge tone="accent">{tx('{applicants} başvuru', { applicants: applicationCount })}</Badge>}
      />
    ))
  );
