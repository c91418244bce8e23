/*
 * Shows a tournament's prize as text, picture or both, leaving out what is empty. The heading and
 * the note on who hands the prize over are drawn in any case, so whether to show the card at all
 * is for the caller to decide.
 */
import { Gift } from 'lucide-react';
import type { Tournament } from '@/services/chess/tournament';
import { PrizeImage } from './PrizeImage';

type PrizeCardProps = Pick<Tournament, 'prizeText' | 'prizeImageUrl'>;

export const PrizeCard = ({ prizeText, prizeImageUrl }: PrizeCardProps) => (
  <section className="rounded-card border border-amber-300 bg-amber-50 p-5 dark:border-amber-500/35 dark:bg-amber-500/10">
    <h2 className="flex items-center gap-2 font-bold text-[12px]/4 text-amber-900 tracking-[.06em] dark:text-amber-200">
      <Gift aria-hidden className="size-4.5" /> ÖDÜL
    </h2>
    {prizeText && <p className="wrap-break-word mt-2 font-bold text-h4">{prizeText}</p>}
    {prizeImageUrl && <PrizeImage uri={prizeImageUrl} />}
    <p className="mt-3 text-caption text-ink-sub">
      Ödül teslimi turnuvayı düzenleyen şirketin sorumluluğundadır.
    </p>
  </section>
);
