import { Dialog } from '@base-ui/react/dialog';
import { Ship, TriangleAlert } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { StandingDialog } from './StandingDialog';

type UnknownShipProps = {
  open: boolean;
  name: string;
  crewCount: number;
  /** Further names after this one. */
  others: number;
  onCreate: () => void;
  onChoose: () => void;
  onLeaveEmpty: () => void;
};

/** One question for each ship name that the fleet does not hold. */
export const UnknownShip = ({ open, name, crewCount, others, ...answers }: UnknownShipProps) => (
  <StandingDialog open={open} className="max-h-full max-w-[480px] overflow-y-auto p-6">
    <span className="mx-auto grid size-16 place-items-center rounded-full bg-warn-soft text-warn">
      <TriangleAlert aria-hidden className="size-8" strokeWidth={1.75} />
    </span>
    <Dialog.Title className="mt-4 text-balance text-h3">{tx('Bilinmeyen Gemi Tespit Edildi')}</Dialog.Title>
    <Dialog.Description className="mt-1.5 text-ink-sub text-sm">
      {tx('Excel dosyasında kayıtlı olmayan bir gemi adı bulundu:')}
    </Dialog.Description>
    <div className="mt-5 rounded-2xl bg-surface-hover px-4 py-4">
      <p className="wrap-anywhere text-h4">
        <Ship aria-hidden className="mr-2.5 inline size-5 align-[-3px] text-ink-sub" />
        {name}
      </p>
      <p className="mt-1 text-ink-sub text-sm">
        {tx('Bu gemiye atanmış {listeSayisi} personel var.', { listeSayisi: crewCount })}
      </p>
    </div>
    {others > 0 && (
      <p className="mt-2.5 text-[13px]/5 text-ink-sub">
        {tx('+{v1} bilinmeyen gemi daha var', { v1: others })}
      </p>
    )}
    <p className="mt-5 mb-3 font-semibold text-body">{tx('Bu gemiyi filonuza eklemek ister misiniz?')}</p>
    <div className="grid gap-2.5">
      <Button size="lg" tone="accent" onClick={answers.onCreate}>
        {tx('Evet, Gemiyi Oluştur')}
      </Button>
      <Button size="lg" tone="plain" onClick={answers.onChoose}>
        {tx('Hayır, Mevcut Gemi Seç')}
      </Button>
      <Button tone="quiet" onClick={answers.onLeaveEmpty}>
        {tx('Atama Yapma (Boş Bırak)')}
      </Button>
    </div>
  </StandingDialog>
);
