import { onDemand } from '@/components/ui/onDemand';
import type { PopoverProps } from './PopoverPanel';
import { useOverlay } from './useOverlay';

const PopoverPanel = onDemand<PopoverProps>(() => import('./PopoverPanel'));

/** Content beside the button that opened it. */
export const Popover = (props: PopoverProps) => useOverlay(props) && <PopoverPanel {...props} />;
