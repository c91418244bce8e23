import type { ReactNode } from 'react';
import type { ProfileVisit } from './profileVisit';

type CvGeneration = {
  startCvGeneration: () => void;
  /** Banner, sheets and dialogs, drawn over the screen. */
  windows: ReactNode;
};

/** Has a CV written from the profile, and shows it. */
export function useCvGeneration(_visit: ProfileVisit): CvGeneration {
  return { startCvGeneration: () => {}, windows: null };
}
