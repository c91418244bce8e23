import type { CrewExpiryField } from './crewRecord';

/** The documents whose dates a crew register shows, with what it calls them. Pass the names through `tx`. */
export const CREW_DOC_ROWS: readonly (readonly [label: string, field: CrewExpiryField])[] = [
  ['Pasaport', 'passportExp'],
  ['Gemi Adamı Cüzdanı', 'seamanBookExp'],
  ['Sağlık Raporu', 'medicalExp'],
  ['STCW', 'stcwExp'],
  ['PSCRB', 'stcwPSCRExp'],
  ['Kişisel Emniyet ve Sosyal Sorumluluk', 'stcwPSSRExp'],
  ['Temel Hayatta Kalma', 'stcwSurvivalExp'],
  ['Yangın Önleme', 'stcwFireExp'],
  ['İlk Yardım', 'stcwFirstAidExp'],
  ['Vize', 'visaExp'],
  ['Onay Belgesi', 'endorsementExp'],
  ['Aşı Kartı', 'vaccinationExp'],
  ['Sarı Humma', 'yellowFeverExp'],
];
