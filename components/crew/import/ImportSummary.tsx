import { Dialog } from '@base-ui/react/dialog';
import { Check, CircleX, RefreshCw, TreePalm, UserCheck, UserX } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Notice } from '@/components/ui/Notice';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { ImportSummary as Summary } from '@/services/crew/import/commitCrewImport';

/** One large number, then only what there is to know. */
export function ImportSummary({ summary, ...overlay }: OverlayProps & { summary: Summary }) {
  const isDrawn = useOverlay(overlay);
  if (!isDrawn) return null;
  const { successCount, renewedCount, unchangedCount, createdAccountCount, linkedAccountCount } = summary;
  const { onLeaveCount, contractIssueCount, invalidCount, keptNames, unopenedNames } = summary;
  return (
    <DialogFrame
      {...overlay}
      insist
      className="max-h-full max-w-[440px] overflow-y-auto rounded-3xl p-6 text-center"
    >
      <span className="mx-auto grid size-16 place-items-center rounded-full bg-emerald-700 text-white">
        <Check aria-hidden className="size-8" strokeWidth={2.5} />
      </span>
      <Dialog.Title className="mt-4 text-h3">{tx('İçe Aktırma Tamamlandı')}</Dialog.Title>
      <Dialog.Description className="mt-1 text-ink-sub text-sm">
        {tx('Excel verileriniz başarıyla işlendi')}
      </Dialog.Description>
      <p className="mt-6">
        <b className="block text-display tabular-nums">{successCount}</b>
        <span className="font-medium text-ink-sub text-sm">{tx('Eklenen Toplam Personel')}</span>
      </p>
      <div className="mt-6 space-y-2.5 text-left">
        {renewedCount + unchangedCount > 0 && (
          <Notice icon={RefreshCw} tone="accent">
            {renewedCount > 0 && (
              <p>
                {tx('{renewedCount} kişi personel listenizde zaten vardı; bilgileri güncellendi.', {
                  renewedCount,
                })}
              </p>
            )}
            {unchangedCount > 0 && (
              <p className="not-first:mt-1.5">
                {tx('{unchangedCount} kişi personel listenizde zaten vardı; değişen bir bilgi yok.', {
                  unchangedCount,
                })}
              </p>
            )}
            {keptNames.length > 0 && (
              <p className="wrap-anywhere not-first:mt-1.5">
                {tx('Gemisi veya telefonu personel listenizdeki gibi kalanlar: {names}', {
                  names: keptNames.join(', '),
                })}
              </p>
            )}
          </Notice>
        )}
        {(createdAccountCount > 0 || linkedAccountCount > 0) && (
          <Notice icon={UserCheck} tone="ok">
            {createdAccountCount > 0 && (
              <p>
                {tx(
                  '{createdAccountCount} kişi için yeni Keldo hesabı oluşturuldu ve şifreleri mail olarak gönderildi.',
                  { createdAccountCount },
                )}
              </p>
            )}
            {linkedAccountCount > 0 && (
              <p className="not-first:mt-1.5">
                {tx('{linkedAccountCount} kişi mevcut Keldo hesaplarıyla otomatik eşleştirildi.', {
                  linkedAccountCount,
                })}
              </p>
            )}
          </Notice>
        )}
        {unopenedNames.length > 0 && (
          <Notice icon={UserX} tone="warn">
            <p className="wrap-anywhere">
              {tx('Keldo hesabı oluşturulamadan eklenenler: {names}', { names: unopenedNames.join(', ') })}
            </p>
          </Notice>
        )}
        {onLeaveCount > 0 && (
          <Notice icon={TreePalm} tone="warn">
            {tx("{onLeaveCount} personel gemi kaydı olmadığı için 'İzinde' olarak işaretlendi. {v1}", {
              onLeaveCount,
              v1:
                contractIssueCount > 0
                  ? tx('({contractIssueCount} tanesinin kontrat süresi eksikti)', { contractIssueCount })
                  : '',
            })}
          </Notice>
        )}
        {invalidCount > 0 && (
          <Notice icon={CircleX} tone="danger">
            {tx('{invalidCount} satır atlandı (Ad, Rütbe, Telefon veya E-posta eksiği).', { invalidCount })}
          </Notice>
        )}
      </div>
      <Button size="lg" tone="accent" className="mt-6 w-full" onClick={overlay.onClose}>
        {tx('Harika, Kapat')}
      </Button>
    </DialogFrame>
  );
}
