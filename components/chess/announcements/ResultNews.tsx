/*
 * Tells how a tournament ended: the champion, the reader's own outcome and the prize, or a plain
 * line when there is no winner. Outcome and prize lie inside the winner's branch, so without a
 * winner both are left out, while the finishing note is shown either way.
 */
import { Trophy } from 'lucide-react';
import { Avatar } from '@/components/ui/Avatar';
import type { ResultAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { scoreText } from '@/utils/chess/scoreText';
import { PulsingMark } from './PulsingMark';

/** How the user has done. */
function outcomeOf({ iAmChampion, myRank, myScore }: ResultAnnouncement) {
  // Comes first, so that a champion is not told a rank as well.
  if (iAmChampion) return 'Tebrikler, şampiyon sensin! 🏆';
  if (myRank === null) return null;
  // Rank 3 without a score gives "3. sırada bitirdin". A score of 0 is still told, since only
  // `null` leaves it out.
  return `${myRank}. sırada bitirdin${myScore === null ? '' : ` · ${scoreText(myScore)} puan`}`;
}

export function ResultNews({ news }: { news: ResultAnnouncement }) {
  const { winner, prizeText, finishNote } = news;
  const outcome = outcomeOf(news);
  return (
    <section className="grid justify-items-center gap-3">
      <PulsingMark icon={Trophy} className="bg-amber-400/15 text-amber-400" />
      {!winner && <p className="font-bold text-h3">Turnuva tamamlandı</p>}
      {winner && (
        <>
          <p className="font-bold text-[12px]/4 text-amber-400 tracking-[.1em]">Şampiyon</p>
          <Avatar name={winner.name} photoURL={winner.photoURL} size={80} className="ring-4 ring-amber-400" />
          <p className="max-w-full break-words font-extrabold text-h2">{winner.name}</p>
          {outcome && <p className="font-semibold text-body">{outcome}</p>}
          {prizeText && (
            <p className="max-w-full rounded-xl border border-amber-400/40 bg-amber-400/12 px-4 py-2.5 font-semibold text-amber-200 text-sm">
              Ödül: {prizeText}
            </p>
          )}
        </>
      )}
      {finishNote && <p className="text-caption text-ink-sub">{finishNote}</p>}
    </section>
  );
}
