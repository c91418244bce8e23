import { Users } from 'lucide-react';
import { EmptyState } from '@/components/ui/EmptyState';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { ApplicantsOpening } from './applicantWindow';

export type ApplicantsWindowProps = OverlayProps & { opening: ApplicantsOpening };

/** The applicants of one post. Stays mounted while it is closed, so that it keeps what was chosen. */
export default function ApplicantsWindow({ opening, open, onClose }: ApplicantsWindowProps) {
  return (
    <Sheet open={open} onClose={onClose} title={tx(opening.post.title) || tx('Başvuranlar')}>
      <EmptyState icon={Users} title={tx('Henüz başvuru yok')} />
    </Sheet>
  );
}
