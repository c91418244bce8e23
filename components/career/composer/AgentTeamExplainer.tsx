/*
 * Shows a dialog explaining the team of experts, with two points and a button to dismiss it.
 * Whether it is open is decided by the caller; the button and the frame report back through the
 * same onClose.
 */
import { Dialog } from '@base-ui/react/dialog';
import { CircleCheck, Sparkles, Users } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { Icon } from '@/components/ui/theme/tones';

/** Tells what the team of experts does, each time it is called in. */
export default function AgentTeamExplainer(overlay: OverlayProps) {
  // The overlay props go to the frame whole, so closing by its own means ends in the same callback
  // as the button. The height is capped at the room there is and the content scrolls, which keeps
  // the button within reach on a low screen.
  return (
    <DialogFrame
      {...overlay}
      className="max-h-full max-w-[420px] overflow-y-auto rounded-3xl p-6 text-center"
    >
      <IconTile icon={Users} tone="ok" size="lg" round className="mx-auto" />
      <Dialog.Title className="mt-4 text-balance text-h3">Uzman Ajan Ekibi (Agent Team) 🤖</Dialog.Title>
      <Dialog.Description className="mt-1 text-ink-sub text-sm">
        Arka planda çalışan yapay zeka uzman kadronuz
      </Dialog.Description>
      <ul className="my-5 space-y-3.5 rounded-2xl bg-surface-hover p-4 text-left text-[13.5px]/5 text-ink-sub">
        <Row icon={Sparkles} title="Çok Açılı Derin Analiz:">
          Karmaşık sorularınızda (CV inceleme, mevzuat uyumu, maaş kıyası) arka planda uzman alt ajanlar (CV
          Analisti, Liman Ajanı, Maaş Dedektifi) görevlendirilir.
        </Row>
        <Row icon={CircleCheck} title="Nasıl Tetiklenir?">
          Mesajınızda <Phrase>Alt uzman ajana danışarak...</Phrase> veya <Phrase>Alt ajanla incele...</Phrase>{' '}
          yazdığınızda Keldo AI ekibini doğrudan harekete geçirir!
        </Row>
      </ul>
      <Button size="lg" className="w-full" onClick={overlay.onClose}>
        Anladım, Harika! 🚀
      </Button>
    </DialogFrame>
  );
}

type RowProps = { icon: Icon; title: string; children: ReactNode };

/**
 * The icon is renamed because JSX treats a lower-case tag as an HTML element. It is hidden from
 * screen readers, as the title beside it already says what the row is about.
 */
const Row = ({ icon: Glyph, title, children }: RowProps) => (
  <li className="flex gap-3">
    <Glyph aria-hidden className="mt-px size-4.5 shrink-0 text-ok" />
    <span>
      <b className="font-bold text-ink">{title}</b> {children}
    </span>
  </li>
);

/**
 * Adds the quotation marks itself, so callers pass the bare words.
 */
const Phrase = ({ children }: { children: string }) => <b className="font-bold text-ok">"{children}"</b>;
