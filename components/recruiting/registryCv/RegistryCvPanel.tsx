/*
 * Shows a composed CV in a dialog: a header with title and close button that stays in place, and
 * beneath it a body that scrolls. The user handed in goes to keldoCvUret and the result to
 * KeldoCvIcerik for drawing; the remaining props pass to DialogFrame unchanged.
 */
import { Dialog } from '@base-ui/react/dialog';
import { FileText } from 'lucide-react';
import { ErrorBoundary } from '@/components/core/ErrorBoundary';
import { CloseButton } from '@/components/ui/CloseButton';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { KeldoCvIcerik } from './KeldoCvIcerik';
import { type CvSubject, keldoCvUret } from './keldoCvUret';

export type RegistryCvModalProps = OverlayProps & { user: CvSubject };

/** Dark in both schemes, so that it stands apart from the details beneath. */
export default function RegistryCvPanel({ user, ...overlay }: RegistryCvModalProps) {
  return (
    <DialogFrame
      {...overlay}
      backdrop="bg-black/70"
      className="dark flex max-h-[90%] max-w-[640px] flex-col overflow-hidden rounded-3xl border border-line"
    >
      <header className="flex shrink-0 items-center gap-3 border-line border-b px-5 py-4 md:px-6">
        <FileText aria-hidden className="size-5 text-accent-ink" />
        <Dialog.Title className="flex-1 text-panel">{tx('Keldo Özgeçmişi')}</Dialog.Title>
        <Dialog.Close render={<CloseButton className="after:absolute after:-inset-2.5!" />} />
      </header>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it */}
      <div tabIndex={0} className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-5 py-5 md:px-6">
        <ErrorBoundary of={[user]} instead={tx('Bu özgeçmiş şu anda gösterilemiyor.')}>
          <Cv user={user} />
        </ErrorBoundary>
      </div>
    </DialogFrame>
  );
}

/**
 * A component of its own, so that keldoCvUret runs while this renders, beneath the ErrorBoundary.
 * Called in RegistryCvPanel itself, a throw would bypass that boundary and take the header with
 * its close button along.
 */
const Cv = ({ user }: { user: CvSubject }) => <KeldoCvIcerik cv={keldoCvUret(user)} />;
