/*
 * Draws the outcome of a tournament that is over. With a winner it shows picture and name under a
 * small heading; without one the heading itself says that the tournament has ended. The prize line
 * needs both a winner and a prize text, and the last paragraph takes the larger margin when that
 * line is absent. Without a finishNote it tells the rounds played: currentRound 5 gives "5 tur
 * oynandı".
 */
import { Trophy } from 'lucide-react';
import { Avatar } from '@/components/ui/Avatar';
import type { Tournament } from '@/services/chess/tournament';

type ChampionCardProps = Pick<Tournament, 'winner' | 'prizeText' | 'finishNote' | 'currentRound'>;

export const ChampionCard = ({ winner, prizeText, finishNote, currentRound }: ChampionCardProps) => (
  <section className="rounded-card bg-linear-to-br from-[#111c44] to-indigo-700 p-5 text-white">
    <div className="flex items-center gap-4">
      <Trophy aria-hidden className="size-11 shrink-0 text-amber-300" strokeWidth={1.5} />
      {winner ? (
        <div className="min-w-0 flex-1">
          <h2 className="text-[13px]/4.5 text-indigo-100">Şampiyon</h2>
          <p className="mt-1 flex items-center gap-2.5 font-extrabold text-h3">
            <Avatar name={winner.name} photoURL={winner.photoURL} size={44} />
            <span className="wrap-break-word min-w-0">{winner.name}</span>
          </p>
        </div>
      ) : (
        <h2 className="font-extrabold text-h3">Turnuva tamamlandı</h2>
      )}
    </div>
    {winner && prizeText && <p className="mt-4 font-semibold text-sm">Ödül: {prizeText}</p>}
    <p className={`text-indigo-100 text-sm ${winner && prizeText ? 'mt-1' : 'mt-4'}`}>
      {finishNote || `${currentRound} tur oynandı. Sıralama aşağıdaki puan tablosunda.`}
    </p>
  </section>
);
