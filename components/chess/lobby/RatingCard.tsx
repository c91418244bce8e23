/*
 * Shows the rating, the wins, draws and losses, and the number of tournaments won if there is at
 * least one. The profile has three states that must be kept apart: undefined gives dashes, null
 * gives the default rating and zeros, and a loaded profile gives its own figures. As Figure turns
 * a missing count into a dash, the card has to pass an explicit 0 when the profile is null.
 */
import { Trophy } from 'lucide-react';
import { ChessPiece } from '@/components/chess/board/ChessPiece';
import type { ChessProfile } from '@/services/chess/chessProfile';
import { CHESS_DEFAULT_RATING } from '@/utils/chess/chessConstants';

/** The figures of a new player belong to nobody whose profile is still on its way: dashes stand in for them. */
export const RatingCard = ({ profile }: { profile: ChessProfile | null | undefined }) => (
  <section className="relative isolate overflow-hidden rounded-3xl bg-linear-to-br from-[#111c44] to-indigo-700 p-5 text-white">
    <span
      aria-hidden
      className="absolute -right-7 -bottom-12 -z-10 opacity-[.11] [filter:brightness(0)_invert(1)]"
    >
      <ChessPiece code="bN" size={190} />
    </span>
    <div className="flex flex-wrap items-end justify-between gap-x-2.5 gap-y-4">
      <div>
        <h2 className="font-bold text-[11px]/4 text-indigo-200 tracking-[.1em]">RATİNG</h2>
        <p className="mt-1.5 font-black text-[42px]/10 tabular-nums tracking-[-1.5px]">
          {profile === undefined ? '–' : (profile?.rating ?? CHESS_DEFAULT_RATING)}
        </p>
      </div>
      <dl className="flex flex-wrap gap-x-2.5 gap-y-2 text-center cramped:w-full cramped:flex-col">
        <Figure label="Galibiyet" count={profile === null ? 0 : profile?.wins} className="text-emerald-300" />
        <Figure label="Beraberlik" count={profile === null ? 0 : profile?.draws} className="text-slate-200" />
        <Figure label="Mağlubiyet" count={profile === null ? 0 : profile?.losses} className="text-red-200" />
      </dl>
    </div>
    {profile && profile.tournamentsWon > 0 && (
      <p className="mt-4 flex items-center gap-2 border-white/15 border-t pt-4 font-semibold text-sm">
        <Trophy aria-hidden className="size-4.5 shrink-0 text-amber-300" />
        {profile.tournamentsWon} turnuva şampiyonluğu
      </p>
    )}
  </section>
);

type FigureProps = { label: string; count: number | undefined; className: string };

/**
 * The count is tested with ??, so 0 is printed as 0 and only a missing count becomes a dash. In
 * the markup the term precedes its value, as a description list expects; the reversed column puts
 * the number on top for the eye.
 */
const Figure = ({ label, count, className }: FigureProps) => (
  <div className="flex flex-col-reverse cramped:flex-row cramped:items-center cramped:justify-between">
    <dt className="text-caption text-indigo-100">{label}</dt>
    <dd className={`font-extrabold text-h3 tabular-nums ${className}`}>{count ?? '–'}</dd>
  </div>
);
