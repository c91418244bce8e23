import { txk } from '@/i18n/tx';
import { getDaysLeft } from '@/utils/dates/crewDates';
import type { CrewExpiryDates, CrewExpiryField } from './crewRecord';

const ASKED: readonly (readonly [label: string, field: CrewExpiryField])[] = [
  [txk('Pasaport'), 'passportExp'],
  [txk('Cüzdan'), 'seamanBookExp'],
  [txk('Sağlık'), 'medicalExp'],
  ['STCW', 'stcwExp'],
  [txk('Vize'), 'visaExp'],
];

/** The papers that have no date or end today at the latest: whoever puts somebody on a ship is asked about them. */
export const doubtfulPapers = (member: CrewExpiryDates) =>
  ASKED.filter(([, field]) => !member[field] || getDaysLeft(member[field]) <= 0);
