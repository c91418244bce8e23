import { onDemand } from '@/components/ui/onDemand';
import type { MenuProps } from './MenuPanel';
import { useOverlay } from './useOverlay';

const MenuPanel = onDemand<MenuProps>(() => import('./MenuPanel'));

/** A short list of actions beside the button that opened it. */
export const Menu = (props: MenuProps) => useOverlay(props) && <MenuPanel {...props} />;
