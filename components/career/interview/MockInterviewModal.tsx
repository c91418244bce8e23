import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { InterviewWindowProps } from './InterviewWindow';
import type { InterviewSetting } from './useInterviewRun';

type MockInterviewModalProps = InterviewSetting & { visible: boolean; onClose: () => void };

const InterviewWindow = onDemand<InterviewWindowProps>(() => import('./InterviewWindow'));

/** A rehearsed job interview in a window of its own. It may be closed and opened again in the middle. */
export function MockInterviewModal({ visible, onClose, ...setting }: MockInterviewModalProps) {
  const overlay = { open: visible, onClose };
  return useOverlay(overlay) && <InterviewWindow {...overlay} {...setting} />;
}
