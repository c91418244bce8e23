/*
 * Shows the ship a member is serving on, with a button that takes him off it.
 */
import { Ship, Undo2 } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';

/**
 * `ship` is a non-empty name, since the form draws this only for a member with a vessel. `busy` is
 * shared with the ship list, so a running assignment shows on this button too.
 */
type PresentDutyProps = { ship: string; busy: boolean; onLeave: () => void };

export const PresentDuty = ({ ship, busy, onLeave }: PresentDutyProps) => (
  <section className="self-start rounded-2xl bg-surface-hover p-5">
    <p className="text-[13px]/5 text-ink-sub">{tx('Mevcut Görev')}</p>
    <p className="mt-1 flex items-center gap-2.5 text-h4">
      <Ship aria-hidden className="size-5 shrink-0 text-ok" />
      <span className="wrap-break-word min-w-0">{ship}</span>
    </p>
    <Button tone="danger" icon={Undo2} busy={busy} onClick={onLeave} className="mt-5 w-full">
      {tx('Gemiden İndir')}
    </Button>
  </section>
);
