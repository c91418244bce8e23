import { tx } from '@/i18n/tx';
import { shortRank } from './shortRank';

/** A rank in the language of the page; in Turkish without its English name. */
export function rankDisplayName(rank: string): string {
  const translated = tx(rank);
  return translated === rank ? shortRank(rank) : translated;
}
