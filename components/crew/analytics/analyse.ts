import type { CrewMember } from '@/services/crew/crewMember';
import {
  contractEnds,
  countAboard,
  countRanks,
  crewFigures,
  criticalCrew,
  paperFigures,
} from '@/utils/crew/fleetFigures';

/** Everything that the page shows of the crew. */
export function analyse(crew: readonly CrewMember[]) {
  const critical = criticalCrew(crew);
  return {
    crew,
    critical,
    figures: crewFigures(crew, critical.length),
    ranks: countRanks(crew),
    ships: countAboard(crew),
    ends: contractEnds(crew),
    papers: paperFigures(crew),
  };
}
export type Analysis = ReturnType<typeof analyse>;

/** Opens the people behind a figure. */
export type OpenList = (title: string, people: readonly ListedMember[]) => void;
/** Some lists tell more of each person. */
export type ListedMember = CrewMember & {
  prog?: Analysis['critical'][number]['prog'];
  /** Until the end of the contract. */
  daysLeft?: number;
};

export type AnalysisProps = { analysis: Analysis; onOpen: OpenList };
