import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { RegistryCvModalProps } from './RegistryCvPanel';

const RegistryCvPanel = onDemand<RegistryCvModalProps>(() => import('./RegistryCvPanel'));

/** The CV that Keldo composes for companies, over whatever stands beneath. */
export const RegistryCvModal = (props: RegistryCvModalProps) =>
  useOverlay(props) && <RegistryCvPanel {...props} />;
