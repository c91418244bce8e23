/*
 * Explains in three points what an urgent post brings with it and lets the company go ahead or
 * give up. The window changes no post itself: closing and confirming are both handed to the owner.
 * It is the default export because PostVisibility loads it through a dynamic import on demand.
 */
import { Dialog } from '@base-ui/react/dialog';
import { TriangleAlert } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx, txk } from '@/i18n/tx';

/**
 * Built once when the module loads, so it holds only text keys marked with txk; tx turns them into
 * the shown text at each render. The titles also serve as React keys and therefore have to differ
 * from one another.
 */
const POINTS = [
  {
    emoji: '🔔',
    title: txk('Anlık Bildirim'),
    text: txk('Uygulamaya kayıtlı, müsait tüm denizcilere push bildirimi gönderilir.'),
  },
  {
    emoji: '📌',
    title: txk('Liste Başında Sabitlenir'),
    text: txk('İlanınız kendi listenizde ve arama sonuçlarında en üste çıkar.'),
  },
  {
    emoji: '🚢',
    title: txk('Kalkış Bilgisi Ekleyin'),
    text: txk('Tahmini kalkış tarihini girerek denizcilerin hazırlanmasına yardımcı olun.'),
  },
];

/**
 * Confirming does not call onClose as well, so whoever passes onConfirm also has to close the
 * window there.
 */
export type EmergencyWindowProps = OverlayProps & { onConfirm: () => void };

/** What an urgent post sets off, told before it is one. */
export default function EmergencyWindow({ open, onClose, onConfirm }: EmergencyWindowProps) {
  // The title and description come from the dialog library so that they name and describe the
  // window to screen readers, while the icon and the emojis are hidden from them.
  return (
    <DialogFrame
      open={open}
      onClose={onClose}
      className="max-h-full max-w-[420px] overflow-y-auto rounded-3xl"
    >
      <header className="bg-red-700 px-6 py-5 text-white">
        <TriangleAlert aria-hidden className="size-7" />
        <Dialog.Title className="mt-3 text-h3">{tx('Acil Personel Modu')}</Dialog.Title>
        <Dialog.Description className="mt-0.5 text-red-100 text-sm">
          {tx('Bu özelliği yalnızca kritik durumlarda kullanın')}
        </Dialog.Description>
      </header>
      <ul className="space-y-5 px-6 py-6">
        {POINTS.map(({ emoji, title, text }) => (
          <li key={title} className="flex gap-4">
            <span aria-hidden className="text-h3">
              {emoji}
            </span>
            <span>
              <b className="block font-semibold text-[15px]/5">{tx(title)}</b>
              <span className="mt-0.5 block text-ink-sub text-sm">{tx(text)}</span>
            </span>
          </li>
        ))}
      </ul>
      <footer className="grid grid-cols-2 gap-3 px-6 pb-6">
        <Button size="lg" tone="plain" className="px-3" onClick={onClose}>
          {tx('Vazgeç')}
        </Button>
        <Button size="lg" className="bg-red-700! px-3 shadow-none! hover:bg-red-800!" onClick={onConfirm}>
          {tx('Aktifleştir')}
        </Button>
      </footer>
    </DialogFrame>
  );
}
