import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { InterviewWindowProps } from './InterviewWindow';

/** Who rehearses, and for what. */
export type InterviewSetting = {
  /** Handed to the server as it is. */
  userProfile: object;
  /** The wanted one. */
  position: string;
  /** Whose result is saved; "" for nobody's. */
  userUid: string;
};
type MockInterviewModalProps = InterviewSetting & { visible: boolean; onClose: () => void };

const InterviewWindow = onDemand<InterviewWindowProps>(() => import('./InterviewWindow'));

/** A rehearsed job interview in a window of its own. It may be closed and opened again in the middle. */
export function MockInterviewModal({ visible, onClose, ...setting }: MockInterviewModalProps) {
  const overlay = { open: visible, onClose };
  return useOverlay(overlay) && <InterviewWindow {...overlay} {...setting} />;
}
