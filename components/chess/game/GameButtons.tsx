import { Flag, Handshake } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { Colour } from '@/utils/chess/chessRules';
import type { GameDeeds } from './useGameDeeds';

const PAIR = 'grid grid-cols-2 gap-2 cramped:grid-cols-1';

export const InvitationAnswer = ({ deeds: { busy, decline, accept } }: { deeds: GameDeeds }) => (
  <div className={PAIR}>
    <Button tone="plain" disabled={busy} onClick={decline}>
      {tx('Reddet')}
    </Button>
    <Button disabled={busy} onClick={accept}>
      {tx('Kabul Et')}
    </Button>
  </div>
);

export const DrawAnswer = ({ deeds: { busy, answerDraw } }: { deeds: GameDeeds }) => (
  <div className="rounded-2xl border border-line bg-card p-4">
    <p role="status" className="font-semibold text-[15px]">
      {tx('Rakip beraberlik teklif etti')}
    </p>
    <div className={`mt-3 ${PAIR}`}>
      <Button tone="plain" disabled={busy} onClick={() => answerDraw(false)}>
        {tx('Reddet')}
      </Button>
      <Button disabled={busy} onClick={() => answerDraw(true)}>
        {tx('Kabul')}
      </Button>
    </div>
  </div>
);

type PlayButtonsProps = { deeds: GameDeeds; drawOffer: Colour | null; myColor: Colour };

export const PlayButtons = ({ deeds: { busy, offerDraw, resign }, drawOffer, myColor }: PlayButtonsProps) => (
  <div className={PAIR}>
    <Button tone="plain" icon={Handshake} disabled={busy || drawOffer !== null} onClick={offerDraw}>
      {tx(drawOffer === myColor ? 'Teklif gönderildi' : 'Beraberlik')}
    </Button>
    <Button tone="plain" icon={Flag} disabled={busy} onClick={resign} className={busy ? '' : 'text-danger!'}>
      {tx('Terk Et')}
    </Button>
  </div>
);
