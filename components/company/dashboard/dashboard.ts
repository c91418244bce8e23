import { createContext, useContext } from 'react';
import type { Run } from '@/components/core/useBusy';
import type { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import type { JobPost } from '@/services/jobs/jobPost';
import type { StaffTalk } from '@/services/staffAssistant/StaffTalk';

/** The lists behind the figures of a fleet. */
export type FigureKind = 'ships' | 'crew' | 'onboard' | 'onleave' | 'critical' | 'jobs';

/** Where a draft stands in its conversation. */
export type DraftPlace = { talk: StaffTalk; messageId: string; index: number };

export type DashboardWindow =
  | { name: 'figure'; title: string; kind: FigureKind }
  | { name: 'critical' }
  | { name: 'fleet' }
  /** A stored post, or a draft with its place. */
  | { name: 'post'; post: Partial<JobPost>; draft?: DraftPlace };

/** What the cards of a conversation need of the screen around it. */
export type Dashboard = {
  /** Under which posts appear. Known since the screen has opened, where a card of its own would first have to ask. */
  company: ReturnType<typeof useCompanyIdentity>;
  openWindow: (window: DashboardWindow) => void;
  /** Publishes one batch at a time on the whole screen. */
  runPublication: Run;
  isPublishing: boolean;
};

export const DashboardContext = createContext<Dashboard | null>(null);
export const useDashboard = () => useContext(DashboardContext)!;
