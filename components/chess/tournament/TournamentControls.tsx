/*
 * Offers the buttons that fit the viewer and the tournament's status: joining and leaving for
 * players, starting, ending and cancelling for the organiser. useTournamentActions supplies the
 * actions, and this component decides which of them can be reached. Outside registration and play
 * it draws no button.
 */
import { Flag, Lock, Play, X } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import type { Profile } from '@/services/account/accountDocument';
import type { Tournament } from '@/services/chess/tournament';
import { MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { useIsRegistrationOver } from './useIsRegistrationOver';
import { useTournamentActions } from './useTournamentActions';

type TournamentControlsProps = {
  tournament: Tournament;
  /**
   * Null counts as no player, so neither joining nor leaving is offered.
   */
  account: Profile | null;
  isOrganiser: boolean;
};

/** What the viewer may do with the tournament now. */
export function TournamentControls({ tournament, account, isOrganiser }: TournamentControlsProps) {
  // isRegistered is undefined while it is not known, and until then neither joining nor leaving is
  // drawn, so the wrong one cannot flash up. busy is shared: one action under way marks every
  // button shown.
  const { busy, isRegistered, ...actions } = useTournamentActions(tournament.id, account);
  const { status, participantCount = 0 } = tournament;
  // Takes away the joining button only. Whoever is registered can still leave, and the organiser
  // can still start.
  const isClosed = useIsRegistrationOver(tournament);
  // Held at 0 or above because icon and label test it for truth: with a minimum of 4 and 6
  // participants the bare difference of -2 would show the lock and a negative number.
  const missing = Math.max(0, MIN_TOURNAMENT_PARTICIPANTS - participantCount);
  const isOpen = status === 'registration';
  const isRunning = status === 'running';
  // Company accounts get no player's buttons. This is decided apart from isOrganiser, which alone
  // opens the organiser's row.
  const isPlayer = account !== null && !isCompanyRole(account.role);
  return (
    <>
      {isPlayer && isOpen && isRegistered !== undefined && (isRegistered || !isClosed) && (
        // In sight from the start, however long prize and description are.
        <div
          className={
            isRegistered
              ? ''
              : 'sticky bottom-0 z-1 bg-linear-to-t from-70% from-canvas pt-3 pb-[max(16px,env(safe-area-inset-bottom))]'
          }
        >
          <Button
            size="lg"
            tone={isRegistered ? 'plain' : 'primary'}
            busy={busy}
            className="w-full"
            onClick={() => (isRegistered ? actions.leave(tournament) : actions.join())}
          >
            {isRegistered ? 'Kaydını Sil' : 'Turnuvaya Katıl'}
          </Button>
        </div>
      )}
      {isPlayer && isRunning && isRegistered && (
        <Button
          tone="plain"
          busy={busy}
          className="w-full text-danger!"
          onClick={() => actions.leave(tournament)}
        >
          Turnuvadan Çekil
        </Button>
      )}
      {isOrganiser && (isOpen || isRunning) && (
        <div className="flex flex-wrap gap-2.5">
          {isOpen ? (
            <Button
              tone="done"
              icon={missing ? Lock : Play}
              disabled={missing > 0}
              busy={busy}
              className="flex-1"
              onClick={() => actions.start(tournament)}
            >
              {missing ? `Başlat (${missing} kişi eksik)` : 'Başlat'}
            </Button>
          ) : (
            <Button
              tone="orange"
              icon={Flag}
              busy={busy}
              className="flex-1"
              onClick={() => actions.end(tournament)}
            >
              Bitir & Şampiyonu İlan Et
            </Button>
          )}
          <Button tone="danger" icon={X} busy={busy} onClick={actions.cancel}>
            İptal Et
          </Button>
        </div>
      )}
    </>
  );
}
