/*
 * Shows four tiles that count the crew by status and set the status filter when pressed. Each tile
 * applies its own test from `STATUS_TESTS` to the entries given, so the chosen status does not
 * change the other numbers.
 */
import { Palmtree, Ship, TriangleAlert, Users } from 'lucide-react';
import { StatTile } from '@/components/ui/figures/StatTile';
import { tx, txk } from '@/i18n/tx';
import type { CrewEntry } from './crewEntry';
import { type CrewFilter, STATUS_TESTS } from './crewFilter';

/**
 * `as const` keeps each status a literal, which lets it index `STATUS_TESTS` and be passed to
 * `onChoose`.
 */
const FIGURES = [
  { status: 'all', label: txk('Toplam'), icon: Users, tone: 'accent' },
  { status: 'onboard', label: txk('Gemide'), icon: Ship, tone: 'ok' },
  { status: 'onleave', label: txk('İzinde'), icon: Palmtree, tone: 'neutral' },
  { status: 'critical', label: txk('Kritik'), icon: TriangleAlert, tone: 'danger' },
] as const;

/**
 * Undefined entries give a dash, whereas a known but empty crew gives 0.
 */
type CrewFiguresProps = {
  /** Undefined while they are not known. */
  entries: readonly CrewEntry[] | undefined;
  chosen: CrewFilter['status'];
  onChoose: (status: CrewFilter['status']) => void;
};

/** Each figure is a filter of the list beneath. */
export const CrewFigures = ({ entries, chosen, onChoose }: CrewFiguresProps) => (
  <div className="mt-5 grid grid-cols-2 gap-2.5 md:grid-cols-4 lg:gap-3">
    {FIGURES.map(({ status, label, ...look }) => (
      <StatTile
        key={status}
        {...look}
        label={tx(label)}
        value={entries?.filter(STATUS_TESTS[status]).length ?? '–'}
        selected={status === chosen}
        onClick={() => onChoose(status)}
      />
    ))}
  </div>
);
