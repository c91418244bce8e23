import { useCompanyCrew } from '@/components/core/CompanyDataProvider';
import { useLastGiven } from '@/components/core/useLastGiven';
import type { AssignmentSheetProps } from '@/components/crew/assignment/AssignmentSheet';
import { onDemand } from '@/components/ui/onDemand';

const AssignmentSheet = onDemand<AssignmentSheetProps>(
  () => import('@/components/crew/assignment/AssignmentSheet'),
);

/** What lies over the register: one window at a time. */
export type CrewWindow = { name: 'detail' | 'assignment'; memberId: string };

type CrewWindowsProps = { shown: CrewWindow | null; onClose: () => void };

export function CrewWindows({ shown, onClose }: CrewWindowsProps) {
  const { crew } = useCompanyCrew();
  const current = crew.find(({ id }) => id === shown?.memberId);
  const member = useLastGiven(current);
  // Whoever was deleted takes the window along.
  const isOpen = Boolean(current);
  return member && <AssignmentSheet member={member} open={isOpen} onClose={onClose} />;
}
