/*
 * Lays out the card that both update dialogs share: an icon, a title, a text, a main button and,
 * if allowed, a second one to put the update off. The presence of `later` governs both the second
 * button and whether closing the dialog has an effect.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Download, Sparkles } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';

type UpdateCardProps = {
  title: string;
  text: ReactNode;
  action: string;
  onAction: () => void;
  /**
   * Marks the main button as busy and disables the one that puts the update off.
   */
  busy?: boolean;
  /** Label of the way out; without one the update cannot be put off. */
  later?: string;
  onClose: () => void;
};

export function UpdateCard({ title, text, action, onAction, busy, later, onClose }: UpdateCardProps) {
  // Without `later` a close request from the frame is dropped, so the card stays open. The
  // description keeps line breaks, which ReloadDialog's text relies on.
  return (
    <DialogFrame
      open
      insist
      backdrop="bg-black/75"
      onClose={() => later && onClose()}
      className="max-h-full max-w-[360px] overflow-y-auto rounded-3xl p-6 text-center"
    >
      <span className="mx-auto grid size-16 place-items-center rounded-full bg-orange-600 text-white">
        <Sparkles aria-hidden className="size-8" />
      </span>
      <Dialog.Title className="mt-5 text-balance text-h3">{title}</Dialog.Title>
      <Dialog.Description className="mt-2 whitespace-pre-line text-balance text-ink-sub text-sm">
        {text}
      </Dialog.Description>
      <Button
        tone="orange"
        size="lg"
        icon={Download}
        className="mt-6 w-full aria-busy:opacity-60"
        busy={busy}
        onClick={onAction}
      >
        {action}
      </Button>
      {later && (
        <Button tone="quiet" className="mt-2 w-full" disabled={busy} onClick={onClose}>
          {later}
        </Button>
      )}
    </DialogFrame>
  );
}
