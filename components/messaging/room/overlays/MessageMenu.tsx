import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { MessageMenuProps } from './MessageMenuPanel';

const MessageMenuPanel = onDemand<MessageMenuProps>(() => import('./MessageMenuPanel'));

/** For as long as a room is open: what waits for a line can be taken back without one. */
export const usePreloadedMenu = () => usePreload(MessageMenuPanel);

export const MessageMenu = (props: MessageMenuProps) => useOverlay(props) && <MessageMenuPanel {...props} />;
