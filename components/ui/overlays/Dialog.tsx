import { onDemand } from '@/components/ui/onDemand';
import type { DialogProps } from './DialogPanel';
import { useOverlay } from './useOverlay';

const DialogPanel = onDemand<DialogProps>(() => import('./DialogPanel'));

/** A window in the middle of the screen, on phones too. Long forms and lists of choices take a `Sheet`. */
export const Dialog = (props: DialogProps) => useOverlay(props) && <DialogPanel {...props} />;
