/*
 * Lists the top rows of the standings that came with an announcement and marks two people in them:
 * the reader, and either the winner of a result or the opponent of a round. Nobody is ranked here:
 * rows keep the order in which they arrive, and the number shown is the place in that list.
 */
import { Trophy } from 'lucide-react';
import { Avatar } from '@/components/ui/Avatar';
import type { TournamentAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { scoreText } from '@/utils/chess/scoreText';

/**
 * A reader who stands lower, say ninth, does not appear in the list.
 */
const MOST = 6;

type LatestStandingsProps = { announcement: TournamentAnnouncement; myUid: string };

export function LatestStandings({ announcement, myUid }: LatestStandingsProps) {
  const { standings } = announcement;
  // Returns before the section is built, so that no heading stands over an empty list.
  if (standings.length === 0) return null;
  const isResult = announcement.kind === 'result';
  // May be missing; then no row gets the second ground or the trophy.
  const other = isResult ? announcement.winner : announcement.opponent;
  // The reader is tested first: a champion who reads this sees the own blue ground, and still the
  // trophy, which is decided apart from it below.
  const groundOf = (uid: string) => {
    if (uid === myUid) return 'bg-blue-500/22';
    return uid === other?.uid ? 'bg-white/8' : '';
  };
  return (
    <section className="text-left">
      <h2 className="mb-2 font-bold text-[12px]/4 text-ink-sub tracking-[.06em]">
        {isResult ? 'Son Sıralama' : 'Puan Tablosu'}
      </h2>
      <ol className="overflow-hidden rounded-card border border-line">
        {standings.slice(0, MOST).map(({ uid, name, photoURL, rank, companyName, score }, place) => {
          const about = [rank, companyName].filter(Boolean).join(' · ');
          return (
            <li
              key={uid}
              className={`flex min-h-11 items-center gap-2.5 px-3 py-1.5 not-first:border-line not-first:border-t ${groundOf(uid)}`}
            >
              <span className="w-5 shrink-0 text-center font-bold text-[13px] text-ink-sub tabular-nums">
                {place + 1}
              </span>
              <Avatar name={name} photoURL={photoURL} size={24} />
              <span className="min-w-0 flex-1">
                <span className="block truncate font-semibold text-[14px]/5">
                  {name}
                  {uid === myUid && ' (sen)'}
                </span>
                {about && <span className="block truncate text-[12px]/4 text-ink-sub">{about}</span>}
              </span>
              {isResult && uid === other?.uid && (
                <Trophy aria-hidden className="size-4 shrink-0 text-amber-400" />
              )}
              <span className="font-extrabold text-[15px] tabular-nums">{scoreText(score)}</span>
            </li>
          );
        })}
      </ol>
    </section>
  );
}
