import { writtenDay } from '@/utils/dates/crewDates';
import { formatTurkishPhoneNumber } from '@/utils/text/formatTurkishPhoneNumber';

/** The crew record's expiry dates, in the order in which every rule looks at them. */
export const CREW_EXPIRY_FIELDS = [
  'passportExp',
  'seamanBookExp',
  'medicalExp',
  'stcwExp',
  'stcwPSCRExp',
  'stcwPSSRExp',
  'stcwSurvivalExp',
  'stcwFireExp',
  'stcwFirstAidExp',
  'visaExp',
  'endorsementExp',
  'vaccinationExp',
  'yellowFeverExp',
] as const;
export type CrewExpiryField = (typeof CREW_EXPIRY_FIELDS)[number];
export type CrewExpiryDates = Partial<Record<CrewExpiryField, string>>;

/** What every crew form starts from. */
export const EMPTY_CREW = {
  name: '',
  /** One of `RANKS`. */
  rank: '',
  /** Name of the ship; empty = on leave. */
  vessel: '',
  phone: '+90',
  email: '',
  joinDate: '',
  /** Whole months. */
  contractMonths: '6',
  passportExp: '',
  seamanBookExp: '',
  medicalExp: '',
  stcwExp: '',
  stcwPSCRExp: '',
  stcwPSSRExp: '',
  stcwSurvivalExp: '',
  stcwFireExp: '',
  stcwFirstAidExp: '',
  visaExp: '',
  endorsementExp: '',
  vaccinationExp: '',
  yellowFeverExp: '',
};
export type CrewFields = typeof EMPTY_CREW;

/** A stored or imported record as the crew forms show it. */
export function formatCrewWithTurkishRules<Crew extends Partial<CrewFields>>(crew: Crew): Crew {
  const formatted: Crew = { ...crew };
  if (crew.phone) formatted.phone = formatTurkishPhoneNumber(crew.phone);
  for (const field of ['joinDate', ...CREW_EXPIRY_FIELDS] as const) {
    const date = crew[field];
    if (date) formatted[field] = writtenDay(date);
  }
  return formatted;
}
