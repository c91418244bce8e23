import { txk } from '@/i18n/tx';
import type { Tournament, TournamentScope, TournamentStatus } from './tournament';

/** In the order in which an organiser chooses. */
export const SCOPE_LABELS: Readonly<Record<TournamentScope, string>> = {
  ship: txk('Gemi İçi'),
  fleet: txk('Filo'),
  company: txk('Şirket Geneli'),
  global: txk('Tüm Şirketler'),
};

export const STATUS_LABELS: Readonly<Record<TournamentStatus, string>> = {
  draft: txk('Taslak'),
  registration: txk('Kayıt Açık'),
  running: txk('Devam Ediyor'),
  finished: txk('Tamamlandı'),
  cancelled: txk('İptal'),
};

/** Where a tournament is held: a single ship by its name. `say` translates the rest. */
export const placeOf = (
  { scope, vessel }: Pick<Tournament, 'scope' | 'vessel'>,
  say = (label: string) => label,
) => (scope === 'ship' && vessel) || say(SCOPE_LABELS[scope]);
