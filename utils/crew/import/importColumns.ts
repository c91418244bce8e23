import type { CrewFields } from '@/utils/crew/crewRecord';
import { foldSearch } from '@/utils/text/normalizeSearch';

/**
 * The columns of a crew spreadsheet: the field, and the headers of its Turkish, English and Georgian templates. A further
 * header is read where the cells under those before it are empty.
 */
export const CREW_IMPORT_COLUMNS = {
  name: ['Ad Soyad', 'Full Name', 'სახელი და გვარი'],
  rank: ['Rütbe', 'Rank', 'თანამდებობა'],
  phone: ['Telefon', 'Phone', 'ტელეფონი'],
  email: ['E-posta', 'Email', 'ელ-ფოსტა', 'E-mail'],
  vessel: ['Gemi', 'Vessel', 'გემი', 'Ship'],
  joinDate: ['Göreve Başlama', 'Sign-on Date', 'გემზე ასვლა', 'Sign-on', 'Katılma Tarihi (YYYY-AA-GG)'],
  contractMonths: ['Kontrat (Ay)', 'Contract (Months)', 'კონტრაქტი (თვე)'],
  passportExp: ['Pasaport Son Tarih', 'Passport Expiry', 'პასპორტის ვადა'],
  seamanBookExp: ['Gemi Adamı Cüzdanı', "Seaman's Book", 'მეზღვაურის წიგნაკი'],
  medicalExp: ['Sağlık Raporu', 'Medical Certificate', 'სამედიცინო ცნობა'],
  stcwExp: ['STCW Genel', 'STCW General', 'STCW ზოგადი'],
  stcwPSCRExp: ['PSCR (Kişisel Güvenlik)', 'PSCR (Personal Safety)', 'PSCR (პირადი უსაფრთხოება)'],
  stcwSurvivalExp: ['Denizde Hayatta Kalma', 'Survival at Sea', 'ზღვაზე გადარჩენა'],
  stcwFireExp: ['Yangınla Mücadele', 'Fire Fighting', 'ხანძართან ბრძოლა'],
  stcwFirstAidExp: ['İlk Yardım', 'First Aid', 'პირველადი დახმარება'],
  visaExp: ['Vize', 'Visa', 'ვიზა'],
  endorsementExp: ['Endorsement', 'Endorsement', 'ინდოსამენტი'],
  vaccinationExp: ['Aşı Kartı', 'Vaccination Card', 'ვაქცინაციის ბარათი'],
  yellowFeverExp: ['Sarı Humma', 'Yellow Fever', 'ყვითელი ცხელება'],
} satisfies Partial<Record<keyof CrewFields, readonly [string, string, string, ...string[]]>>;

export type ImportedField = keyof typeof CREW_IMPORT_COLUMNS;

/** Whoever types a header minds neither letter case nor blanks. */
export const headerKey = (header: unknown) =>
  foldSearch(String(header ?? ''))
    .trim()
    .replace(/\s+/g, ' ');

const KEYS = Object.entries(CREW_IMPORT_COLUMNS).map(
  ([field, headers]) => [field as ImportedField, [...new Set(headers.map(headerKey))]] as const,
);
/** By field. */
export const COLUMN_KEYS: ReadonlyMap<ImportedField, readonly string[]> = new Map(KEYS);
export const KNOWN_COLUMNS: ReadonlySet<string> = new Set(KEYS.flatMap(([, keys]) => keys));
