import { onDemand } from '@/components/ui/onDemand';
import type { PageSheetProps } from './PageSheetPanel';
import { useOverlay } from './useOverlay';

const PageSheetPanel = onDemand<PageSheetProps>(() => import('./PageSheetPanel'));

/** As tall as the window, with a head of its own: for reading or filling in a whole page over the screen beneath. */
export const PageSheet = (props: PageSheetProps) =>
  useOverlay({ ...props, insist: true }) && <PageSheetPanel {...props} />;
