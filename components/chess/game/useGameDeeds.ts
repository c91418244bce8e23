/*
 * Bundles a player's actions on a game: answering an invitation or a draw offer, offering a draw,
 * resigning. Each passes through `act`, which runs it under the shared `busy` flag and hands a
 * failure to `quietly`, so callers need not catch anything.
 */
import { useBusy } from '@/components/core/useBusy';
import { useGoBack } from '@/components/ui/useGoBack';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { ChessGame } from '@/services/chess/chessGame';
import { offerDraw, resign, respondToChallenge, respondToDraw } from '@/services/chess/gameService';
import { askInBox } from '@/services/messageBox';
import { quietly } from '@/utils/quietly';

/** What a player does besides moving. A failure shows by the button that comes back. */
export function useGameDeeds(game: ChessGame, uid: string | null) {
  const { busy, run } = useBusy();
  const goBack = useGoBack('/chess');
  const isShown = useIsShown();
  const act = (deed: (uid: string) => Promise<void>) =>
    run(async () => {
      // Without a uid nothing is sent, and the run simply ends.
      if (uid) await deed(uid).catch(quietly);
    });

  return {
    busy,
    decline: () =>
      act(async (me) => {
        // If this fails, the error skips the line below and the player stays on the page to try
        // again.
        await respondToChallenge(game, me, false);
        // The player may have left while the answer was on its way; going back then would leave
        // the wrong page.
        if (isShown()) goBack();
      }),
    accept: () => act((me) => respondToChallenge(game, me, true)),
    answerDraw: (accept: boolean) => act((me) => respondToDraw(game, me, accept)),
    offerDraw() {
      if (askInBox(tx('Beraberlik Teklifi'), tx('Rakibine beraberlik teklif edilsin mi?')))
        void act((me) => offerDraw(game, me));
    },
    resign() {
      if (askInBox(tx('Terk'), tx('Oyunu terk etmek istediğine emin misin? Rakibin kazanacak.')))
        void act((me) => resign(game, me));
    },
  };
}

export type GameDeeds = ReturnType<typeof useGameDeeds>;
