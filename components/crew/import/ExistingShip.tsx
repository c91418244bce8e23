import { Check, Ship } from 'lucide-react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { EmptyState } from '@/components/ui/EmptyState';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';

type ExistingShipProps = OverlayProps & {
  /** As the spreadsheet has it. */
  name: string;
  onChoose: (ship: string) => void;
};

/** The ship that the spreadsheet means by another name. */
export function ExistingShip({ name, onChoose, ...overlay }: ExistingShipProps) {
  const { items: ships } = useCompanyShips();
  const { items: crew } = useCompanyCrew();
  return (
    <Sheet {...overlay} title={tx('Mevcut Gemi Seçin')}>
      {ships.length === 0 ? (
        <EmptyState
          icon={Ship}
          title={tx('Kayıtlı gemi bulunamadı.')}
          description={tx('Önce filo yöneticisinden gemi ekleyin.')}
        />
      ) : (
        <>
          <p className="wrap-anywhere mb-4 text-ink-sub text-sm">
            {tx('"{currentUnknownShip}" yerine aşağıdaki gemilerden birini seçin', {
              currentUnknownShip: name,
            })}
          </p>
          <div className="space-y-2">
            {ships.map((ship) => (
              <Pressable
                key={ship.id}
                onClick={() => onChoose(ship.name ?? '')}
                className="press group flex min-h-16 w-full items-center gap-3.5 rounded-xl border border-line px-4 py-2 text-left hover:border-accent hover:bg-accent-soft"
              >
                <Ship aria-hidden className="size-5 shrink-0 text-ink-sub" />
                <span className="min-w-0 flex-1">
                  <span className="wrap-anywhere line-clamp-2 font-semibold text-[15px]/5">
                    {ship.name || '—'}
                  </span>
                  <span className="text-[13px]/5 text-ink-sub">
                    {tx('{listeSayisi} personel mevcut', {
                      listeSayisi: crew.filter(({ vessel }) => vessel && vessel === ship.name).length,
                    })}
                  </span>
                </span>
                <Check aria-hidden className="size-5 text-ink-muted group-hover:text-accent-ink" />
              </Pressable>
            ))}
          </div>
        </>
      )}
    </Sheet>
  );
}
