/*
 * Draws grey shapes where the board, both players and the side column will stand, so little moves
 * when the game arrives. The back button works already, so nobody has to wait for a slow game to
 * leave.
 */
import './gameTable.css';
import { BackButton } from '@/components/ui/BackButton';
import { Bones } from '@/components/ui/Bones';
import { Coming } from '@/components/ui/lists/LoadState';
import { tx } from '@/i18n/tx';

/** A game on its way, with the measures of `GameView`. */
export const GameComing = () => (
  <main className="game-table mx-(--bleed,0px) min-h-full bg-canvas text-ink [--after:0px]">
    <header className="mx-auto flex min-h-16 low:min-h-13 max-w-[504px] items-center gap-2 px-3 pt-[env(safe-area-inset-top)] lg:mt-4 lg:max-w-[928px]">
      <BackButton fallback="/chess" />
      <h1 className="font-bold text-h4">{tx('Satranç')}</h1>
    </header>
    <div className="mx-auto max-w-[504px] px-3 lg:max-w-[928px]">
      <Coming>
        <div className="gap-8 lg:grid lg:grid-cols-[480px_minmax(0,1fr)]">
          <div>
            <Player />
            <div className="game-board shimmer mx-auto my-1.5 aspect-square rounded-lg" />
            <Player />
          </div>
          <div className="mt-3 space-y-3 lg:mt-15.5">
            <Bones count={3} className="h-12 rounded-2xl" />
          </div>
        </div>
      </Coming>
    </div>
  </main>
);

/**
 * Its 56 px height and the board's 6 px margin add up to the 62 px (`mt-15.5`) by which the side
 * column is lowered on wide windows, so its first bar starts level with the board. Change these
 * together.
 */
const Player = () => (
  <div className="flex h-14 low:h-11 items-center gap-3 px-3">
    <div className="shimmer size-8 rounded-full" />
    <div className="shimmer h-4 w-2/5" />
  </div>
);
