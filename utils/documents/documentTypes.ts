/*
 * Holds the catalogue of document types and derives the id union and the lookup tables from it, so
 * a new entry reaches them without further edits. `REQUIRED_DOCUMENTS` is kept by hand and only
 * checked against the ids. The catalogue's order carries over into `DOCUMENT_IDS` and the tables.
 */
import type { CrewExpiryField } from '@/utils/crew/crewRecord';

/**
 * Only a limited validity has a `value`. `autoExpiryDate` counts in months, so 10 years become
 * 120, and it answers null for "indefinite".
 */
export type AutoExpiry = { type: 'years' | 'months'; value: number } | { type: 'indefinite' };
/**
 * The catalogue is checked against this type with `satisfies` and not annotated with it, so each
 * entry keeps its literal values. An optional key that an entry leaves out is then absent from its
 * type too, which is why the tables below test with `in` before reading one.
 */
type DocumentType = {
  /** Key of the account's document entry and last part of the storage path. */
  id: string;
  /**
   * `getDocumentWarnings` keeps one warning per title, so two required documents must not share
   * one.
   */
  title: string;
  desc: string;
  /** The crew record's field that mirrors the expiry date. */
  crewField?: CrewExpiryField;
  /** The seafarer registry can supply the data. */
  fromUab?: true;
  /** Nobody types an expiry date: it follows from the day of the upload. */
  autoExpiry?: AutoExpiry;
  /**
   * A closed set: an entry with another group does not compile.
   */
  group: 'kimlik' | 'saglik' | 'stcw' | 'vize' | 'diger';
};

/** The certificate catalogue, in display order. */
export const DOCUMENT_TYPES = [
  {
    id: 'seaman_book',
    title: 'Gemi Adamı Cüzdanı',
    desc: 'Fotoğraflı ön yüz',
    crewField: 'seamanBookExp',
    fromUab: true,
    group: 'kimlik',
  },
  {
    id: 'passport',
    title: 'Pasaport',
    desc: 'Geçerlilik tarihi görünen sayfa',
    crewField: 'passportExp',
    group: 'kimlik',
  },
  {
    id: 'health_report',
    title: 'Gemi Adamı Sağlık Raporu',
    desc: 'Hudut ve Sahillerden onaylı',
    crewField: 'medicalExp',
    group: 'saglik',
  },
  {
    id: 'vaccine_card',
    title: 'Aşı Kartı',
    desc: 'Aşı kayıtları',
    crewField: 'vaccinationExp',
    autoExpiry: { type: 'years', value: 10 },
    group: 'saglik',
  },
  {
    id: 'yellow_fever',
    title: 'Sarı Humma',
    desc: 'Yellow Fever aşı sertifikası',
    crewField: 'yellowFeverExp',
    autoExpiry: { type: 'indefinite' },
    group: 'saglik',
  },
  {
    id: 'stcw_survival',
    title: 'Denizde Kişisel Can Kurtarma',
    desc: 'Denizde kişisel can kurtarma teknikleri belgesi',
    crewField: 'stcwSurvivalExp',
    fromUab: true,
    group: 'stcw',
  },
  {
    id: 'first_aid',
    title: 'İlk Yardım',
    desc: 'Temel ilkyardım eğitim belgesi',
    crewField: 'stcwFirstAidExp',
    fromUab: true,
    group: 'stcw',
  },
  {
    id: 'stcw_fire',
    title: 'Yangın Önleme',
    desc: 'Yangın önleme ve söndürme sertifikası',
    crewField: 'stcwFireExp',
    fromUab: true,
    group: 'stcw',
  },
  {
    id: 'stcw_pssr',
    title: 'Kişisel Emniyet ve Sosyal Sorumluluk',
    desc: 'Kişisel emniyet ve sosyal sorumluluk eğitim belgesi',
    crewField: 'stcwPSSRExp',
    fromUab: true,
    group: 'stcw',
  },
  {
    id: 'stcw_pscrb',
    title: 'PSCRB (Can Kurtarma Araçları)',
    desc: 'Cankurtarma araçlarını kullanma yeterliği belgesi',
    crewField: 'stcwPSCRExp',
    fromUab: true,
    group: 'stcw',
  },
  {
    id: 'visa_usa',
    title: 'ABD Vizesi (C1/D)',
    desc: 'Transit/mürettebat vizesi — vize sayfası',
    crewField: 'visaExp',
    group: 'vize',
  },
  {
    id: 'visa_schengen',
    title: 'Schengen Vizesi',
    desc: 'Vize etiketi görünen sayfa',
    crewField: 'visaExp',
    group: 'vize',
  },
  {
    id: 'visa_other',
    title: 'Diğer Vize',
    desc: 'Birleşik Krallık, Avustralya, Brezilya vb.',
    crewField: 'visaExp',
    group: 'vize',
  },
  {
    id: 'flag_endorsement',
    title: 'Bayrak Devleti Onayı',
    desc: 'Flag State Endorsement (Panama, Liberia, Marshall vb.)',
    crewField: 'endorsementExp',
    group: 'diger',
  },
  {
    id: 'coc',
    title: 'Yeterlilik Belgesi (COC)',
    desc: 'Certificate of Competency — yeterlik belgeniz',
    crewField: 'stcwExp',
    fromUab: true,
    group: 'diger',
  },
  {
    id: 'criminal_record',
    title: 'Sabıka Kaydı',
    desc: 'E-Devletten alınan güncel belge',
    autoExpiry: { type: 'months', value: 1 },
    group: 'diger',
  },
  {
    id: 'sea_service',
    title: 'Deniz Hizmet Belgesi',
    desc: 'Gemi hizmet sürelerini gösteren belge',
    autoExpiry: { type: 'indefinite' },
    group: 'diger',
  },
] as const satisfies readonly DocumentType[];

/** Document type to crew field, in catalogue order; three visas share one. */
export const DOC_TO_CREW_FIELD = Object.fromEntries(
  DOCUMENT_TYPES.flatMap((type) => ('crewField' in type ? [[type.id, type.crewField]] : [])),
) as Readonly<Record<string, CrewExpiryField>>;

/**
 * The union of the literal ids, which exists only because the catalogue is `as const`.
 * `DocumentKey` builds on it and adds "cv" and "stcw_cert", which have no entry in the catalogue.
 * Removing an entry here makes the compiler point at typed uses of its id, such as
 * `REQUIRED_DOCUMENTS`.
 */
export type DocumentTypeId = (typeof DOCUMENT_TYPES)[number]['id'];
/**
 * In catalogue order.
 */
export const DOCUMENT_IDS: readonly DocumentTypeId[] = DOCUMENT_TYPES.map(({ id }) => id);

/**
 * `Object.fromEntries` forgets which keys it was given, so the cast restores them. It holds
 * because every entry supplies its own id. Ids must be unique, or the later title would replace
 * the earlier one.
 */
export const DOCUMENT_TITLES = Object.fromEntries(
  DOCUMENT_TYPES.map(({ id, title }) => [id, title]),
) as Readonly<Record<DocumentTypeId, string>>;

/**
 * Has keys only for types with a rule: vaccine card, yellow fever, criminal record and sea
 * service. It is looked up with any string, so the value may be undefined, and `autoExpiryDate`
 * then answers null, just as for "indefinite". The texts in `AUTO_EXPIRY_LABELS` repeat these
 * periods by hand: changing the vaccine card's 10 years here means changing its label there too.
 */
export const AUTO_EXPIRY = Object.fromEntries(
  DOCUMENT_TYPES.flatMap((type) => ('autoExpiry' in type ? [[type.id, type.autoExpiry]] : [])),
) as Readonly<Record<string, AutoExpiry | undefined>>;

/** The documents that no seafarer sails without. */
export const REQUIRED_DOCUMENTS = [
  'seaman_book',
  'passport',
  'health_report',
  'stcw_survival',
  'first_aid',
  'stcw_fire',
  'stcw_pssr',
  'stcw_pscrb',
  'criminal_record',
  'vaccine_card',
  'yellow_fever',
] as const satisfies DocumentTypeId[];
