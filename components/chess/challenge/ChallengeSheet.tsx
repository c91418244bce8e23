/*
 * Asks for a move time and sends a challenge to one given opponent. The chosen hours live here,
 * while the parent owns visibility and learns the new game's id through `onCreated`. Sending goes
 * through `run`, whose `busy` marks the button; a failure ends in a message box and leaves the
 * sheet open for another try.
 */
import { Swords } from 'lucide-react';
import { useState } from 'react';
import { useChallengeSender } from '@/components/chess/useChallengeSender';
import { useBusy } from '@/components/core/useBusy';
import { Avatar } from '@/components/ui/Avatar';
import { Button } from '@/components/ui/Button';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { tx } from '@/i18n/tx';
import type { ChessOpponent } from '@/services/chess/tournament';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';
import { CASUAL_MOVE_TIME_OPTIONS, DEFAULT_MOVE_TIME_HOURS } from '@/utils/chess/tempo';
import { MoveTimeChips } from './MoveTimeChips';

type ChallengeSheetProps = {
  visible: boolean;
  opponent: ChessOpponent | null;
  /** Hours for each move; one that is not offered counts as none. */
  defaultTimeLimit?: number;
  onClose: () => void;
  /** Told the id of the new game. */
  onCreated: (gameId: string) => void;
};

/**
 * Undefined and hours missing from the options both fall back to the default, so one of the chips
 * is checked whenever that default is itself an option.
 */
const offered = (hours: number | undefined) =>
  CASUAL_MOVE_TIME_OPTIONS.find((option) => option === hours) ?? DEFAULT_MOVE_TIME_HOURS;

export function ChallengeSheet({
  visible,
  opponent,
  defaultTimeLimit,
  onClose,
  onCreated,
}: ChallengeSheetProps) {
  // Read on the first render only: a later change of `defaultTimeLimit` does not move the choice
  // while this component stays mounted.
  const [moveTime, setMoveTime] = useState<number>(() => offered(defaultTimeLimit));
  const { sendChallengeTo } = useChallengeSender();
  const { busy, run } = useBusy();

  const send = () =>
    run(async () => {
      if (!opponent) return;
      try {
        // `onCreated` runs inside the `try`, so an error thrown by it is also told as a failed
        // invitation.
        onCreated(await sendChallengeTo(opponent, moveTime));
      } catch (error) {
        tellInBox(failureText(error, tx('Davet gönderilemedi.')));
      }
    });

  return (
    <Sheet
      open={visible}
      onClose={onClose}
      width={420}
      mark={<Avatar name={opponent?.name} photoURL={opponent?.photoURL} size={44} />}
      title={opponent?.name ?? ''}
      detail={tx('Hamle süresini seç ve daveti gönder')}
    >
      <MoveTimeChips value={moveTime} onChange={setMoveTime} />
      <Button size="lg" icon={Swords} busy={busy} disabled={!opponent} onClick={send} className="mt-5 w-full">
        {tx('Daveti Gönder')}
      </Button>
    </Sheet>
  );
}
