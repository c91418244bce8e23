import { tx } from '@/i18n/tx';
import type { CrewMember } from '@/services/crew/crewMember';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';
import { progressOf } from '@/utils/crew/fleetFigures';

/** `issue` says what is wrong, in the page's language. */
export type CriticalMember = CrewMember & { issue: string };

const HEALTH_OF_ONE = 10;

/** What the dashboard shows of a company, and what its assistant is told. */
export function fleetViewOf(ships: readonly Ship[], crew: readonly CrewMember[], jobs: readonly JobPost[]) {
  const crewList = crew.map((member) => {
    const { text, isCritical, reason } = progressOf(member);
    const issue = reason === 'contract' ? `${tx('Kontrat')}: ${text}` : text;
    return { ...member, issue, isCritical };
  });
  const criticalCrewList = crewList.flatMap(({ isCritical, ...member }): CriticalMember[] =>
    isCritical ? [member] : [],
  );
  const activeJobsList = jobs.filter(({ status }) => status === 'active');
  return {
    fleetList: ships,
    crewList,
    criticalCrewList,
    activeJobsList,
    totalShips: ships.length,
    totalCrew: crew.length,
    criticalRelief: criticalCrewList.length,
    activeJobs: activeJobsList.length,
    /** 0 to 100. */
    systemHealth: Math.max(0, 100 - HEALTH_OF_ONE * criticalCrewList.length),
  };
}
export type FleetView = ReturnType<typeof fleetViewOf>;
