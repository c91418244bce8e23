/*
 * Turns what an organiser types into a form ready to publish. The draft keeps the capacity as text
 * and the registration time as a length in days. The faults should be checked first, because the
 * later steps take the capacity to be a number; then comes the question about too few rounds, and
 * last the conversion.
 */
import type { Fault } from '@/components/core/useForm';
import type { Tournament, TournamentScope } from '@/services/chess/tournament';
import type { TournamentForm } from '@/services/chess/tournamentService';
import { MAX_TOURNAMENT_PARTICIPANTS, MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { recommendedRounds } from '@/utils/chess/roundAdvice';
import { DEFAULT_MOVE_TIME_HOURS } from '@/utils/chess/tempo';

/** What an organiser has filled in so far. */
export type TournamentDraft = Pick<
  Tournament,
  | 'name'
  | 'description'
  | 'scope'
  | 'vessel'
  | 'prizeText'
  | 'roundCount'
  | 'moveTimeLimitHours'
  | 'roundDurationDays'
  | 'autoStart'
> & {
  /**
   * A length, not a date: it becomes a deadline only when the form is built. Fractions are fine,
   * and 1/24 is one hour.
   */
  registrationDays: number;
  /** As typed. */
  capacity: string;
};

const HOUR = 1 / 24;
/** Whoever chooses another tempo thinks anew about these. */
export const USUAL_DURATIONS = { roundDurationDays: HOUR, registrationDays: HOUR };

/**
 * Five rounds fall short of the 6 recommended for 64 places, so leaving both untouched raises the
 * question in doubtAbout.
 */
export const EMPTY_DRAFT: TournamentDraft = {
  ...{ name: '', description: '', scope: 'ship', vessel: '', prizeText: '' },
  ...{ roundCount: 5, moveTimeLimitHours: DEFAULT_MOVE_TIME_HOURS, ...USUAL_DURATIONS },
  ...{ autoStart: true, capacity: '64' },
};

export const SCOPE_DESCRIPTIONS: Readonly<Record<TournamentScope, string>> = {
  ship: 'Seçilen gemideki personel katılabilir',
  fleet: 'Şirketinizin tüm gemilerindeki personel katılabilir',
  company: 'Şirketinizin tüm personeli katılabilir (karadakiler dahil)',
  global: 'Tüm şirketlerin personeli ve tüm denizciler katılabilir',
};

/**
 * The note is used twice: below the title in the box text, and alone as the note of the fault.
 */
const fault = (
  title: string,
  note: string,
  field: keyof TournamentDraft & string,
): Fault<TournamentDraft> => ({
  box: `${title}\n${note}`,
  fields: [field],
  note,
});

/** Why a draft cannot be published; the first one is told. */
export function faultsOf({ name, scope, vessel, capacity }: TournamentDraft): Fault<TournamentDraft>[] {
  // An empty field parses to NaN, and comparing NaN gives false, so it is faulted just like a
  // number that is too small.
  const isRoomy = Number.parseInt(capacity, 10) >= MIN_TOURNAMENT_PARTICIPANTS;
  return [
    ...(name.trim() ? [] : [fault('Eksik Bilgi', 'Turnuva adı gerekli.', 'name')]),
    ...(scope === 'ship' && !vessel ? [fault('Eksik Bilgi', 'Gemi seçmelisin.', 'vessel')] : []),
    ...(isRoomy ? [] : [fault('Geçersiz Değer', 'Kontenjan en az 4 olmalı.', 'capacity')]),
  ];
}

/**
 * Capacities above the maximum are lowered without a fault, 999 to 512. NaN would pass through,
 * hence the check in faultsOf beforehand.
 */
const placesOf = ({ capacity }: TournamentDraft) =>
  Math.min(Number.parseInt(capacity, 10), MAX_TOURNAMENT_PARTICIPANTS);

/** What to ask when a full tournament would have too few rounds for a clear champion. */
export function doubtAbout(draft: TournamentDraft): string | null {
  const places = placesOf(draft);
  const recommended = recommendedRounds(places);
  // An equal number is enough: for 64 places 6 rounds pass, while 5 return the question.
  if (draft.roundCount >= recommended) return null;
  return `Kontenjan (${places} kişi) dolarsa ${draft.roundCount} tur az kalır: turnuva sonunda birden fazla namağlup oyuncu kalır ve şampiyonu maç sonucu değil puan kırılımı (Buchholz) belirler. ${places} kişi için ${recommended} tur önerilir.`;
}

/**
 * The draft-only fields are taken out so that they do not reach the form. The vessel has to follow
 * the spread of rest, which still carries the one chosen earlier, or a fleet tournament would keep
 * a ship. The caller passes now in milliseconds.
 */
export function formOf(draft: TournamentDraft, now: number): TournamentForm {
  const { name, description, prizeText, registrationDays, capacity, ...rest } = draft;
  return {
    ...rest,
    ...{ name: name.trim(), description: description.trim(), prizeText: prizeText.trim() },
    vessel: draft.scope === 'ship' ? draft.vessel : null,
    registrationDeadline: new Date(now + registrationDays * 86_400_000),
    maxParticipants: placesOf(draft),
  };
}
