import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { MessageMenuProps } from './MessageMenuPanel';

const MessageMenuPanel = onDemand<MessageMenuProps>(() => import('./MessageMenuPanel'));

export const MessageMenu = (props: MessageMenuProps) => useOverlay(props) && <MessageMenuPanel {...props} />;
