/*
 * Shows a proposal from the conversation as a card with two buttons: one adds the proposed ship to
 * the company's fleet, the other only answers that it is cancelled. Success, failure and
 * cancelling are each told as an AI message in the same talk, so the card itself keeps no result.
 */
import { Sparkles } from 'lucide-react';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import { failureText } from '@/services/logging/failureText';
import { CardFrame } from './CardFrame';
import type { CardProps } from './cardProps';

/** Also for proposals that no other card knows. */
export function ShipProposalCard({ data, assistant: { talk } }: CardProps) {
  const companyUid = useCompanyUid();
  const { busy, run } = useBusy();
  const { type, shipName: name, shipType = '' } = data;
  const say = (text: string) => talk.say({ sender: 'ai', type: 'text', text });
  const addShip = async () => {
    // Proposals of other kinds may carry no ship name; then nothing is stored and nothing is said.
    if (!name) return;
    try {
      // Imported on the press and inside the try, so that a store that fails to load is told like
      // a failed write.
      const { addShips } = await import('@/services/ships/shipStore');
      await addShips(companyUid, [{ name, type: shipType }]);
      say(tx('✅ "{name}" filoya eklendi.', { name }));
    } catch (error) {
      say(tx('Gemi eklenemedi: {message}', { message: failureText(error) }));
    }
  };
  return (
    <CardFrame
      icon={Sparkles}
      title={type === 'create_ship' ? tx('Gemi Kaydı') : tx('AI Aksiyonu')}
      tone="blue"
    >
      <div className="flex flex-wrap gap-2">
        <Button tone="accent" className="flex-1" busy={busy} onClick={() => void run(addShip)}>
          {tx('✓ Evet, Başlat')}
        </Button>
        <Button tone="plain" onClick={() => say(tx('Anlaşıldı Kaptan, iptal edildi.'))}>
          {tx('İptal')}
        </Button>
      </div>
    </CardFrame>
  );
}
