import { onDemand, usePreload } from '@/components/ui/onDemand';
import type { SheetProps } from './SheetPanel';
import { useOverlay } from './useOverlay';

const SheetPanel = onDemand<SheetProps>(() => import('./SheetPanel'));

/** Rises from the bottom edge on phones, a centred dialog on wide screens. */
export const Sheet = (props: SheetProps) => useOverlay(props) && <SheetPanel {...props} />;

/** For a form that cannot be finished without one: it is there before the line may break off. */
export const useSheetSoon = () => usePreload(SheetPanel);
