import { createContext, type ReactNode, useContext, useState } from 'react';
import type { CulturalMatrix } from '@/services/applications/application';
import { EMPTY_PLAN, type InterviewPlan } from '@/services/applications/interviewPlan';

const CONDITIONS: Required<CulturalMatrix> = {
  dryShip: false,
  mixedCrew: false,
  longContract: false,
  nightShift: false,
  remoteRoutes: false,
};

type Memory = { plan: InterviewPlan; conditions: Required<CulturalMatrix> };
type Remember = (part: Partial<Memory>) => void;
const BLANK: Memory = { plan: EMPTY_PLAN, conditions: CONDITIONS };
const MemoryContext = createContext<readonly [Memory, Remember]>([BLANK, () => {}]);

/**
 * What the company last sent about its interviews and its ships: the next applicant's window begins with it, for as
 * long as the screen is open.
 */
export function InterviewMemory({ children }: { children: ReactNode }) {
  const [memory, setMemory] = useState(BLANK);
  const [remember] = useState(() => (part: Partial<Memory>) => setMemory((last) => ({ ...last, ...part })));
  return <MemoryContext value={[memory, remember]}>{children}</MemoryContext>;
}

export const useInterviewMemory = () => useContext(MemoryContext);
