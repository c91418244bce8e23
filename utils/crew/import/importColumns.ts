import type { CrewFields } from '@/utils/crew/crewRecord';

/**
 * The columns of a crew spreadsheet: the field, and the header that stands over it, exactly so. A second header is
 * read where the cell under the first is empty.
 */
export const CREW_IMPORT_COLUMNS = {
  name: ['Ad Soyad'],
  rank: ['Rütbe'],
  phone: ['Telefon'],
  email: ['E-posta', 'Email'],
  vessel: ['Gemi'],
  joinDate: ['Göreve Başlama', 'Katılma Tarihi (YYYY-AA-GG)'],
  contractMonths: ['Kontrat (Ay)'],
  passportExp: ['Pasaport Son Tarih'],
  seamanBookExp: ['Gemi Adamı Cüzdanı'],
  medicalExp: ['Sağlık Raporu'],
  stcwExp: ['STCW Genel'],
  stcwPSCRExp: ['PSCR (Kişisel Güvenlik)'],
  stcwSurvivalExp: ['Denizde Hayatta Kalma'],
  stcwFireExp: ['Yangınla Mücadele'],
  stcwFirstAidExp: ['İlk Yardım'],
  visaExp: ['Vize'],
  endorsementExp: ['Endorsement'],
  vaccinationExp: ['Aşı Kartı'],
  yellowFeverExp: ['Sarı Humma'],
} satisfies Partial<Record<keyof CrewFields, readonly [string, ...string[]]>>;

export type ImportedField = keyof typeof CREW_IMPORT_COLUMNS;
