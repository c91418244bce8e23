import { tx } from '@/i18n/tx';
import type { Tournament, TournamentScope, TournamentStatus } from './tournament';

/** In the order in which an organiser chooses. */
export const SCOPE_LABELS: Readonly<Record<TournamentScope, string>> = {
  ship: tx('Gemi İçi'),
  fleet: tx('Filo'),
  company: tx('Şirket Geneli'),
  global: tx('Tüm Şirketler'),
};

export const STATUS_LABELS: Readonly<Record<TournamentStatus, string>> = {
  draft: tx('Taslak'),
  registration: tx('Kayıt Açık'),
  running: tx('Devam Ediyor'),
  finished: tx('Tamamlandı'),
  cancelled: tx('İptal'),
};

/** Where a tournament is held: a single ship by its name. */
export const placeOf = ({ scope, vessel }: Pick<Tournament, 'scope' | 'vessel'>) =>
  (scope === 'ship' && vessel) || SCOPE_LABELS[scope];
