/*
 * Asks for confirmation before verification is skipped. The overlay props go both to useOverlay,
 * which decides whether anything is drawn, and to the frame. The main button closes the dialog and
 * leaves the user on the step; the quiet one closes it and then calls onSkip.
 */
import { Dialog } from '@base-ui/react/dialog';
import { ShieldAlert } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { MESSAGE_TEXT, MESSAGE_TITLE } from '@/components/ui/MessageCard';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';

/** Says what an unverified profile costs, before the step is left out. */
export function SkipDialog({ onSkip, ...overlay }: OverlayProps & { onSkip: () => void }) {
  const isDrawn = useOverlay(overlay);
  // This return has to stay below the hook call, since React needs the same hooks in each render.
  if (!isDrawn) return null;
  // Closing comes first, so the parent has been told to shut the dialog before onSkip moves on.
  const skip = () => {
    overlay.onClose();
    onSkip();
  };
  return (
    <DialogFrame {...overlay} insist className="max-w-[384px] rounded-3xl p-6 text-center">
      <span className="mx-auto mt-2 grid size-[84px] place-items-center rounded-full bg-amber-500/12 text-amber-500">
        <ShieldAlert aria-hidden className="size-12" />
      </span>
      <Dialog.Title className={MESSAGE_TITLE}>Emin misin?</Dialog.Title>
      <Dialog.Description className={MESSAGE_TEXT}>
        Onaysız profiller, işveren aramalarında <b className="font-semibold text-warn">düşük öncelikli</b>{' '}
        listelenir. Doğrulama yalnızca 30 saniye sürer.
      </Dialog.Description>
      <div className="mt-6 grid gap-2">
        <Button size="lg" tone="ocean" onClick={overlay.onClose}>
          Şimdi Doğrula
        </Button>
        <Button tone="quiet" onClick={skip}>
          Yine de geç
        </Button>
      </div>
    </DialogFrame>
  );
}
