import { onDemand } from '@/components/ui/onDemand';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import type { CvSubject } from './keldoCvUret';

export type RegistryCvModalProps = OverlayProps & { user: CvSubject };

const RegistryCvPanel = onDemand<RegistryCvModalProps>(() => import('./RegistryCvPanel'));

/** The CV that Keldo composes for companies, over whatever stands beneath. */
export const RegistryCvModal = (props: RegistryCvModalProps) =>
  useOverlay(props) && <RegistryCvPanel {...props} />;
