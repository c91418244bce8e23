/*
 * Asks the company whether to publish a post whose text touches on doubtful subjects. The window
 * holds no open state of its own: it is open as long as the categories are not empty, so the owner
 * closes it by emptying them. Neither button changes anything here; both only call back.
 */
import { TriangleAlert } from 'lucide-react';
import { useLastGiven } from '@/components/core/useLastGiven';
import { ConfirmDialog } from '@/components/ui/overlays/ConfirmDialog';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';

type ContentWarningProps = {
  /** What the text touches; closed while there is nothing. */
  categories: readonly string[];
  busy: boolean;
  onClose: () => void;
  onPublish: () => void;
};

export function ContentWarning({ categories, busy, onClose, onPublish }: ContentWarningProps) {
  // An empty list is passed on as null, meaning that nothing is given, and [] stands in until
  // there has been a first list.
  const shown = useLastGiven(categories.length ? categories : null) ?? [];
  return (
    <ConfirmDialog
      open={categories.length > 0}
      onClose={onClose}
      onConfirm={onPublish}
      icon={TriangleAlert}
      tone="amber"
      title={tx('İçerik Uyarısı')}
      message={
        <>
          {txj(
            'İlan metninde {uyari} tespit edildi. Bu tür ifadeler 4857 sayılı İş Kanunu ve İŞKUR düzenlemelerine aykırı olabilir.',
            {
              uyari: (
                <b key="uyari" className="text-warn">
                  {shown.map((name) => tx(name)).join(', ')}
                </b>
              ),
            },
          )}
          <span className="mt-3 block text-sm">
            {tx('İlanı yine de yayınlayabilirsiniz, ancak yasal risk size aittir.')}
          </span>
        </>
      }
      cancelText={tx('Gözden Geçir')}
      confirmText={busy ? tx('Yayınlanıyor...') : tx('Yine de Yayınla')}
      busy={busy}
    />
  );
}
