import { useState } from 'react';
import { onDemand } from '@/components/ui/onDemand';
import { useCloseOnLeave } from '@/components/ui/overlays/useCloseOnLeave';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { LoginPromptPanelProps } from './LoginPromptPanel';

const LoginPromptPanel = onDemand<LoginPromptPanelProps>(() => import('./LoginPromptPanel'));

type LoginPromptSheetProps = {
  visible: boolean;
  /** A key of the feature table; any other shows the general prompt. */
  feature?: string;
  onClose: () => void;
};

/** Tells a guest what an account is good for; the root layout mounts it once. */
export function LoginPromptSheet({ visible, feature = 'default', onClose }: LoginPromptSheetProps) {
  const isDrawn = useOverlay({ open: visible, onClose });
  useCloseOnLeave({ open: visible, onClose });
  // Closing resets the feature, while the sheet that slides away still shows what it was opened for.
  const [shown, setShown] = useState(feature);
  if (visible && shown !== feature) setShown(feature);
  return isDrawn && <LoginPromptPanel open={visible} onClose={onClose} feature={shown} />;
}
