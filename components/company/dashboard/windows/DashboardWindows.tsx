/*
 * Picks the one window that matches window.name and gives it the shared open and onClose pair with
 * live data from the assistant. Fleet figures come from assistant.fleet at each render, so an open
 * window follows them.
 */
import type { StaffAssistant } from '../../assistant/useStaffAssistant';
import type { DashboardWindow } from '../dashboard';
import { CriticalCrewSheet } from './CriticalCrewSheet';
import { FigureSheet } from './FigureSheet';
import { FleetListSheet } from './FleetListSheet';
import { JobEditSheet } from './JobEditSheet';

export type DashboardWindowsProps = {
  /** The last one that was opened. */
  window: DashboardWindow;
  /**
   * Separate from window, which keeps its value after closing.
   */
  isOpen: boolean;
  close: () => void;
  assistant: StaffAssistant;
};

/** Everything that opens over the dashboard. */
export default function DashboardWindows({ window, isOpen, close, assistant }: DashboardWindowsProps) {
  const { fleet, talk } = assistant;
  const overlay = { open: isOpen, onClose: close };
  // Spreading window passes on the fields of that case, such as title and kind for a figure.
  switch (window.name) {
    case 'figure':
      return <FigureSheet {...overlay} {...window} fleet={fleet} />;
    case 'critical':
      return <CriticalCrewSheet {...overlay} members={fleet.criticalCrewList} />;
    case 'fleet':
      return <FleetListSheet {...overlay} fleet={fleet} />;
    case 'post':
      return <JobEditSheet {...overlay} {...window} talk={talk} />;
  }
}
