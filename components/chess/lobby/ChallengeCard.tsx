/*
 * Shows one invitation and lets the user act on it. Who created the game decides what is offered:
 * the invited side can accept or decline, the sender can withdraw. Both ways run through the same
 * wrapper, which keeps the card busy until the request has ended and catches its failure. While
 * busy, a spinner takes the place of the buttons.
 */
import { useBusy } from '@/components/core/useBusy';
import { Avatar } from '@/components/ui/Avatar';
import { Button } from '@/components/ui/Button';
import { Spinner } from '@/components/ui/Spinner';
import { type ChessGame, opponentOf } from '@/services/chess/chessGame';
import { formatMoveTime } from '@/utils/chess/tempo';
import { quietly } from '@/utils/quietly';
import { AnswerButtons } from './AnswerButtons';

type ChallengeCardProps = {
  game: ChessGame;
  myUid: string;
  /** Told the id of the game that begins. */
  onAccepted?: (gameId: string) => void;
};

/**
 * The service is loaded at the first answer or withdrawal and not with the card. Later calls get
 * the same module back, since an import is evaluated once.
 */
const games = () => import('@/services/chess/gameService');

/** An invitation that waits: for the user's answer, or for that of the other side. */
export function ChallengeCard({ game, myUid, onAccepted }: ChallengeCardProps) {
  const { busy, run } = useBusy();
  const opponent = opponentOf(game, myUid);
  const name = opponent?.name || 'Rakip';
  // Rests on the creator alone: whoever did not create the game is treated as the invited one.
  const isIncoming = game.createdBy !== myUid;

  /** What fails leaves the invitation as it was, with its buttons. */
  const attempt = (deed: () => Promise<void>) => run(() => deed().catch(quietly));
  const answer = (accept: boolean) =>
    attempt(async () => {
      await (await games()).respondToChallenge(game, myUid, accept);
      // Reached only when the answer went through: a rejected request skips this line and ends in
      // the catch, so no game is opened for it. A refusal reports nothing.
      if (accept) onAccepted?.(game.id);
    });
  // Does not hide the card itself; it goes when the parent's list no longer holds the game.
  const withdraw = () => attempt(async () => (await games()).cancelChallenge(game.id));

  return (
    <li className="flex min-h-19.5 items-center gap-3 rounded-card border border-amber-300 bg-amber-50 p-4 dark:border-amber-500/35 dark:bg-amber-500/10 cramped:flex-wrap">
      <Avatar name={opponent?.name} photoURL={opponent?.photoURL} size={44} />
      <div className="min-w-0 flex-1 cramped:basis-3/5">
        <h3 className="truncate font-bold text-[15px]/5">{name}</h3>
        <p className="mt-0.5 text-[13px]/4.5 text-amber-900 dark:text-amber-200">
          {isIncoming ? 'Seni oyuna davet etti' : 'Davetin yanıt bekliyor'}
          {` · hamle başına ${formatMoveTime(game.moveTimeLimitHours)}`}
        </p>
      </div>
      {busy ? (
        <span className="grid size-11 shrink-0 place-items-center text-amber-700 dark:text-amber-300">
          <Spinner label="Gönderiliyor" />
        </span>
      ) : isIncoming ? (
        <AnswerButtons red no={`${name}: daveti reddet`} yes={`${name}: daveti kabul et`} onAnswer={answer} />
      ) : (
        <Button tone="plain" size="sm" onClick={withdraw}>
          İptal
        </Button>
      )}
    </li>
  );
}
