import { foldTurkish } from '@/utils/text/foldTurkish';
import type { CrewExpiryField } from './crewRecord';

/** A training certificate belongs to the first row that fits: rescue boats before survival, both before the rest. */
const TRAININGS: readonly [CrewExpiryField, RegExp][] = [
  ['stcwPSSRExp', /kisisel emniyet|sosyal sorumluluk|personal safety|pssr/],
  ['stcwPSCRExp', /can ?kurtarma arac|pscr|rescue boat|survival craft/],
  ['stcwSurvivalExp', /can ?kurtarma teknik|kisisel can ?kurtarma|hayatta kalma|survival/],
  ['stcwFireExp', /yangin|fire/],
  ['stcwFirstAidExp', /ilk ?yardim|first aid/],
  ['stcwExp', /guvenlik|security|stcw/],
];
const OTHERS: readonly [CrewExpiryField, RegExp][] = [
  ['passportExp', /pasaport|passport/],
  ['medicalExp', /saglik raporu|medical(?! first aid)|health/], // first aid is a training, no health report
  ['visaExp', /vize|visa/],
  ['endorsementExp', /endorsement|onay belgesi/],
  ['vaccinationExp', /\basi\b|vaccin/], // "asi" is also the end of many other words
  ['yellowFeverExp', /sari humma|yellow fever/],
];

/** The crew record's fields that a certificate of this name dates; the training first. */
export function crewFieldsOfCertificate(name: string): CrewExpiryField[] {
  const folded = foldTurkish(name);
  const training = TRAININGS.find(([, words]) => words.test(folded));
  const others = OTHERS.filter(([, words]) => words.test(folded));
  return [...(training ? [training] : []), ...others].map(([field]) => field);
}
