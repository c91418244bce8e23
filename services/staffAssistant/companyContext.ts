import type { ApplicantGroup } from './applicantGroups';
import type { FleetView } from './fleetView';

const MOST_CRITICAL = 15;

/** What goes with every question. */
export function buildCompanyContext(companyName: string, fleet: FleetView) {
  const { fleetList, crewList, criticalCrewList } = fleet;
  return {
    companyName: companyName || 'Şirket',
    systemHealth: fleet.systemHealth,
    totalShips: fleet.totalShips,
    fleet: fleetList.map(({ name = '', type }) => ({
      name,
      type: type || 'Bilinmiyor',
      crewCount: crewList.filter(({ vessel }) => vessel === name).length,
    })),
    totalCrew: fleet.totalCrew,
    onboardCrew: crewList.filter(({ vessel }) => vessel).length,
    criticalCrew: fleet.criticalRelief,
    criticalCrewList: criticalCrewList.slice(0, MOST_CRITICAL).map(({ name, rank, vessel, issue }) => ({
      name,
      rank,
      vessel,
      issue: issue || 'Belge/Kontrat sorunu',
    })),
    activeJobs: fleet.activeJobs,
  };
}
export type CompanyContext = ReturnType<typeof buildCompanyContext> & {
  applicantsList: readonly ApplicantGroup[];
};
