/*
 * Keeps the state of the crew register: the open tab, the filter and how many cards are shown. The
 * crew becomes entries first, and the filter then picks from these, so a changed filter does not
 * build the entries anew.
 */
import { useMemo, useState } from 'react';
import type { CrewMember } from '@/services/crew/crewMember';
import { crewEntry } from './crewEntry';
import { type CrewFilter, filterCrew, NO_FILTER } from './crewFilter';

export type RegisterTab = 'liste' | 'rotasyon';

const PAGE = 15;

/** What the register shows of the crew. Every change of the view begins at its first cards again. */
export function useRegister(crew: readonly CrewMember[]) {
  const [{ tab, filter, shown }, setView] = useState<{
    tab: RegisterTab;
    filter: CrewFilter;
    shown: number;
  }>({ tab: 'liste', filter: NO_FILTER, shown: PAGE });
  const entries = useMemo(() => crew.map(crewEntry), [crew]);
  const found = useMemo(() => filterCrew(entries, filter), [entries, filter]);
  // found holds all matches, uncut; shown is only a number, for the caller to cut by.
  return {
    tab,
    filter,
    entries,
    found,
    shown,
    openTab: (next: RegisterTab) => setView({ tab: next, filter, shown: PAGE }),
    changeFilter: (change: Partial<CrewFilter>) =>
      setView({ tab, filter: { ...filter, ...change }, shown: PAGE }),
    // Grows from 15 to 30 to 45, and may pass the number of matches.
    showMore: () => setView({ tab, filter, shown: shown + PAGE }),
  };
}
