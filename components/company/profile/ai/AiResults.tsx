/*
 * Lists the findings in a dialog for approval. The entries of `result` are turned into text, blank
 * ones are left out, and the rest stand under the form's label or, where there is none, under
 * their raw field name. Nothing is changed here: both buttons only call back to the owner, which
 * holds the findings.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Sparkles } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import type { FoundDetails } from '@/services/company/profile/analyzeCompanyProfile';
import { CARD_LABELS } from '../cardLabels';
import { textOf } from './filledCard';

/** What the form takes over stands under the form's own names. */
const LABELS: Readonly<Record<string, string | undefined>> = {
  ...CARD_LABELS,
  services: CARD_LABELS.sector,
};

export type AiResultsProps = OverlayProps & { result: FoundDetails; onApply: () => void };

/** Everything that was found, to be looked at before it goes into the form. */
export default function AiResults({ result, onApply, ...overlay }: AiResultsProps) {
  // No hook may be added below this return, since React needs the same hooks in every render.
  if (!useOverlay(overlay)) return null;
  // With `{ phone: '+90 212', address: '', services: ['Tanker', 'LNG'] }` two rows remain, phone
  // and services, the second reading 'Tanker,LNG'. The filter runs on the text, not on the value,
  // so a figure 0 becomes '0' and stays.
  const found = Object.entries(result)
    .map(([field, value]) => [field, textOf(value)] as const)
    .filter(([, text]) => text);
  // The list takes the focus through `tabIndex`, so it can be scrolled from the keyboard. Its
  // `min-h-0` lets it shrink inside the height limit, which keeps the two buttons in view below a
  // long list.
  return (
    <DialogFrame {...overlay} className="flex max-h-[80dvh] max-w-128 flex-col rounded-3xl p-5 md:p-6">
      <header className="flex items-center gap-3">
        <IconTile icon={Sparkles} tone="violet" />
        <Dialog.Title className="text-h3">{tx('AI Sonuçları')}</Dialog.Title>
      </header>
      <p className="mt-3 text-ink-sub text-sm">
        {tx('Aşağıdaki bilgiler profil formuna uygulanacaktır. Onaylamadan önce kontrol edin.')}
      </p>
      <dl tabIndex={0} className="mt-4 min-h-0 divide-y divide-line overflow-y-auto">
        {found.map(([field, text]) => {
          // Undefined for a field the form does not know. Its raw key is then shown and marked as
          // English, so that a screen reader does not read it in the page's language. `services`
          // has the sector's label because `filledCard` puts it there.
          const label = LABELS[field];
          return (
            <div key={field} className="grid gap-x-4 gap-y-1 py-3 sm:grid-cols-[112px_minmax(0,1fr)]">
              <dt
                lang={label ? undefined : 'en'}
                className="wrap-anywhere font-bold text-[11px]/5 text-ink-sub uppercase tracking-[.05em]"
              >
                {label ? tx(label) : field}
              </dt>
              <dd className="wrap-anywhere whitespace-pre-line text-sm">{text}</dd>
            </div>
          );
        })}
      </dl>
      <div className="mt-5 grid grid-cols-2 gap-3">
        <Button size="lg" tone="plain" onClick={overlay.onClose} className="px-3">
          {tx('İptal')}
        </Button>
        <Button size="lg" tone="accent" onClick={onApply} className="px-3">
          {tx('Uygula')}
        </Button>
      </div>
    </DialogFrame>
  );
}
