/*
 * Fills the window with one announcement: a header, the news of a result or a round, the
 * standings, and a footer of buttons. A countdown starts on mount, and its remaining seconds drive
 * both the shrinking bar and the number on the closing button. Time running out, that button and
 * the dialog's own request to close all end in `onClose`. The modal keeps no record of what was
 * seen and does no navigation; both are left to the caller.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Trophy } from 'lucide-react';
import { useRef } from 'react';
import { Button } from '@/components/ui/Button';
import { appear, grow } from '@/components/ui/motion/entrance';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { buyukHarf } from '@/i18n/buyukHarf';
import type { TournamentAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { LatestStandings } from './LatestStandings';
import { ResultNews } from './ResultNews';
import { RoundNews } from './RoundNews';
import { PATIENCE, useCountdown } from './useCountdown';

type TournamentAnnouncementModalProps = {
  announcement: TournamentAnnouncement;
  myUid: string;
  /**
   * The caller must unmount the modal in answer, since nothing in here hides it.
   */
  onClose: () => void;
  onOpenGame: (gameId: string) => void;
  onOpenTournament: (tournamentId: string) => void;
};

/**
 * For the content only. The popup behind it takes `appear` alone, so its ground covers the window
 * without the second animation.
 */
const ENTRANCE = `${appear(320)}, ${grow({ damping: 22, stiffness: 302.6 })}`;

/**
 * The first is for a reader who has won; a result read by anyone else has the same ground as a
 * round.
 */
const GROUNDS = {
  champion: 'bg-linear-to-br from-[#1c1207] via-[#2a1a06] to-[#0a0a0a]',
  others: 'bg-linear-to-br from-[#000000] via-[#050505] to-[#0a0a0a]',
};

/** Over the whole window, and gone by itself: the clock of the new game is running. */
export default function TournamentAnnouncementModal({
  announcement,
  myUid,
  onClose,
  onOpenGame,
  onOpenTournament,
}: TournamentAnnouncementModalProps) {
  const popup = useRef<HTMLDivElement>(null);
  // Runs from mount and is not restarted by new props. With 15 of the 20 seconds left the bar is
  // 15 / 20 = 75% wide, and its linear transition of one second carries it smoothly to the next
  // tick.
  const seconds = useCountdown(onClose);
  useOverlay({ open: true, onClose });

  // TypeScript narrows `announcement` through this constant as well, so the fields of either kind
  // can be read below. That holds only while the parameter is never reassigned.
  const isResult = announcement.kind === 'result';
  const isChampion = isResult && announcement.iAmChampion;
  // Null for a result, and for a round without a game such as a bye; the button to the board is
  // then left out. As a constant it also stays narrowed inside the click handler.
  const gameId = isResult ? null : announcement.gameId;
  // `open` is fixed, so the dialog can only ask to be closed through `onOpenChange`. Pointer
  // presses do not dismiss it.
  return (
    <Dialog.Root open onOpenChange={(open) => !open && onClose()} disablePointerDismissal>
      <Dialog.Portal>
        <Dialog.Popup
          ref={popup}
          // Not a button: it comes by itself, and whoever is typing must not press one.
          initialFocus={popup}
          className={`dark flex flex-col text-ink outline-none ${WHOLE_WINDOW} ${GROUNDS[isChampion ? 'champion' : 'others']}`}
          style={{ zIndex: LAYERS.sheet, animation: appear(320) }}
        >
          <WindowMark name="foot-covered" />
          <i
            aria-hidden
            className={`fixed left-0 h-1 transition-[width] duration-1000 ease-linear ${isChampion ? 'bg-amber-400' : 'bg-blue-500'}`}
            style={{ width: `${(seconds / PATIENCE) * 100}%` }}
          />
          <div className="flex min-h-0 flex-1 overflow-y-auto [--from:.9]" style={{ animation: ENTRANCE }}>
            <div className="m-auto grid w-full max-w-[440px] grid-cols-[minmax(0,1fr)] gap-6 px-5 pt-[max(32px,env(safe-area-inset-top))] pb-4 text-center">
              <header>
                <p className="mx-auto flex w-fit max-w-full items-center gap-1.5 rounded-full border border-line-strong px-3 py-1 font-bold text-[11px]/4 text-ink-sub tracking-[.06em]">
                  <Trophy aria-hidden className="size-3.5 shrink-0 text-amber-400" />
                  {buyukHarf(announcement.tournamentName)}
                </p>
                <Dialog.Title className="mt-4 font-black text-[34px]/10 tracking-[-.5px]">
                  {isResult ? 'TURNUVA BİTTİ' : `${announcement.roundNumber}. TUR`}
                </Dialog.Title>
                <Dialog.Description className="mt-1 text-ink-sub text-sm">
                  {isResult
                    ? `${announcement.roundsPlayed} tur oynandı`
                    : `${announcement.roundCount} turluk turnuvanın ${announcement.roundNumber}. turu`}
                </Dialog.Description>
              </header>
              {isResult ? (
                <ResultNews news={announcement} />
              ) : (
                <RoundNews news={announcement} myUid={myUid} />
              )}
              <LatestStandings announcement={announcement} myUid={myUid} />
            </div>
          </div>
          <footer className="mx-auto grid w-full max-w-[440px] shrink-0 gap-1.5 px-5 pt-3 pb-[max(16px,env(safe-area-inset-bottom))]">
            {gameId && (
              <Button size="lg" onClick={() => onOpenGame(gameId)}>
                Tahtaya Geç
              </Button>
            )}
            {isResult && (
              <Button
                size="lg"
                onClick={() => onOpenTournament(announcement.tournamentId)}
                className="bg-amber-400! text-amber-950! shadow-none! hover:bg-amber-300!"
              >
                Turnuva Sonuçlarını Gör
              </Button>
            )}
            <Button tone="quiet" onClick={onClose} className="tabular-nums">
              Kapat ({seconds})
            </Button>
          </footer>
        </Dialog.Popup>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
