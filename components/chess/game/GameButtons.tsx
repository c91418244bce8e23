/*
 * Holds the draw and resign buttons of a running game, and the two-column layout that `AfterGame`
 * shares.
 */
import { Flag, Handshake } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { Colour } from '@/utils/chess/chessRules';
import type { GameDeeds } from './useGameDeeds';

export const PAIR = 'grid grid-cols-2 gap-2 cramped:grid-cols-1';

type PlayButtonsProps = { deeds: GameDeeds; drawOffer: Colour | null; myColor: Colour };

/**
 * An open offer from either side blocks another one, but only the user's own changes the label to
 * say it was sent.
 */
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
