import { onDemand } from '@/components/ui/onDemand';
import type { SheetProps } from './SheetPanel';
import { useOverlay } from './useOverlay';

const SheetPanel = onDemand<SheetProps>(() => import('./SheetPanel'));

/** Rises from the bottom edge on phones, a centred dialog on wide screens. */
export const Sheet = (props: SheetProps) => useOverlay(props) && <SheetPanel {...props} />;
