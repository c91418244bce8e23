import { FileText } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { FactTile } from '@/components/ui/figures/FactTile';
import { acceptOffer, rejectOffer } from '@/services/applications/seafarerMoves';
import { askInBox } from '@/services/messageBox';
import { StepPanel } from './StepPanel';
import type { StepProps } from './stepProps';
import { useMove } from './useMove';

export function OfferPanel({ item, user }: StepProps) {
  const { move, moving } = useMove();
  const { offerSalary, offerCurrency, offerDuration, offerVessel, offerNote } = item;
  const tiles = [
    ['Maaş', offerSalary && `${offerSalary} ${offerCurrency || 'USD'}`],
    ['Kontrat', offerDuration && `${offerDuration} ay`],
    ['Gemi', offerVessel],
  ].filter(([, value]) => value);

  const accept = () =>
    askInBox('Teklifi kabul etmek istediğinize emin misiniz?') &&
    move('accept', () => acceptOffer(item, user));
  const reject = () =>
    askInBox('Teklifi reddetmek istiyor musunuz?') && move('reject', () => rejectOffer(item));

  return (
    <StepPanel
      accent="violet"
      icon={FileText}
      title="İş Teklifi Gönderildi"
      jobTitle={item.jobTitle}
      line={item.companyName}
    >
      {tiles.length > 0 && (
        <div className="flex flex-wrap gap-2 *:grow">
          {tiles.map(([label, value]) => (
            <FactTile key={label} label={label!}>
              {value}
            </FactTile>
          ))}
        </div>
      )}
      {offerNote && (
        <p className="wrap-break-word whitespace-pre-line rounded-2xl bg-surface-hover p-4 text-ink-sub text-sm">
          {offerNote}
        </p>
      )}
      <div className="grid grid-cols-2 gap-2">
        <Button busy={moving === 'accept'} onClick={accept}>
          ✅ Kabul Et
        </Button>
        <Button tone="danger" busy={moving === 'reject'} onClick={reject}>
          ❌ Reddet
        </Button>
      </div>
    </StepPanel>
  );
}
