/*
 * Composes a CV as plain data from three sources: the state registry, the extract of an uploaded
 * CV, and the profile with its documents. The helpers return sections, empty ones included;
 * keldoCvUret joins them in reading order and drops those without content at the end. The sources
 * are weighed against each other on the way: a profile contract gives way to a CV entry for the
 * same ship, the CV's summary to the bio, and uploaded papers to registry data.
 */
import { tx, txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CvExtract } from '@/services/documents/accountFields';
import { formatDay } from '@/utils/dates/crewDates';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { ayaCevir } from '@/utils/profile/denizOzetiHesapla';
import type { ExperienceEntry } from '@/utils/profile/experience';
import { cleanText as clean } from '@/utils/text/cleanText';
import { joinFilled } from '@/utils/text/joinFilled';
import { recordName } from '../recordName';
import { shipNameKey } from './shipNameKey';

/** Whose CV it is: an account, or as much of it as a company may see. */
export type CvSubject = Pick<
  AccountDocument,
  | 'name'
  | 'firstName'
  | 'lastName'
  | 'position'
  | 'location'
  | 'availableForWork'
  | 'bio'
  | 'experience'
  | 'documents'
> & {
  /**
   * Read only when location is blank.
   */
  city?: string;
  /**
   * Any object here, even an empty one, counts as registry data: dogrulamaYok turns false and
   * uploaded papers are no longer listed.
   */
  gemiadamiData?: Partial<GemiadamiData> | null;
  cvExtract?: Partial<CvExtract> | null;
};

type Row = { etiket: string; deger: string };

/** Further lines of an item begin with four blanks. */
export type CvSection = {
  baslik: string;
  /** From the state registry; otherwise the seafarer says so. */
  dogrulanmis: boolean;
  /**
   * A section carries either satirlar, from official, or maddeler, from items.
   */
  satirlar?: readonly Row[];
  maddeler?: readonly string[];
};

export type RegistryCv = {
  ad: string;
  /**
   * Like ad, a dash when nothing is known; konum is left an empty string instead.
   */
  rutbe: string;
  konum: string;
  dogrulamaYok: boolean;
  /**
   * Undefined unless availableForWork is a real boolean, so that silence is not read as a no.
   */
  musaitlik?: string;
  /**
   * The bio alone; a summary out of the CV comes as a section.
   */
  ozet?: string;
  bolumler: readonly CvSection[];
  /** Months at sea by the profile alone. */
  toplamAy: number;
  uretimTarihi: string;
};

/**
 * An id that is not listed here is shown as it stands, as yellow_fever is in the test.
 */
const CV_DOCUMENT_LABELS: Readonly<Record<string, string>> = {
  seaman_book: txk('Gemiadamı Cüzdanı'),
  passport: txk('Pasaport'),
  health_report: txk('Sağlık Raporu'),
  stcw_survival: txk('Denizde Kişisel Can Kurtarma'),
  stcw_fire: txk('Yangın Önleme ve Yangınla Mücadele'),
  stcw_pssr: txk('Kişisel Emniyet ve Sosyal Sorumluluk'),
  stcw_pscrb: txk('Cankurtarma Araçlarını Kullanma'),
  first_aid: txk('Temel İlkyardım'),
  tanker_familiarization: txk('Tanker Tanıtım'),
  gmdss: 'GMDSS',
  criminal_record: txk('Sabıka Kaydı'),
  vaccine_card: txk('Aşı Kartı'),
};

const INDENT = '    ';
/**
 * Blank parts leave no separator behind: 'Yosun', '' and '14 ay' give 'Yosun · 14 ay'.
 */
const line = (...parts: unknown[]) => joinFilled(parts.map(clean), ' · ');
const dashed = (...parts: unknown[]) => joinFilled(parts.map(clean), ' — ');

/** A head line with what belongs to it beneath. */
const entry = (main: string, detail: string, description = '') =>
  joinFilled([main || detail, main && detail && INDENT + detail, description && INDENT + description], '\n');

/** A date behind its word; nothing without one. */
const dated = (text: string, date: unknown) => clean(date) && tx(text, { tarih: clean(date) });

/**
 * Empty entries are dropped here, so callers may hand over empty strings for what is missing.
 */
const items = (baslik: string, maddeler: readonly string[], dogrulanmis = false): CvSection => ({
  baslik,
  dogrulanmis,
  maddeler: maddeler.filter(Boolean),
});
/**
 * A row whose value is blank is left out together with its label; with no row left, keldoCvUret
 * drops the section.
 */
const official = (
  baslik: string,
  rows: readonly (readonly [label: string, value: unknown])[],
): CvSection => ({
  baslik,
  dogrulanmis: true,
  satirlar: rows.flatMap(([etiket, value]) => (clean(value) ? [{ etiket, deger: clean(value) }] : [])),
});

type Competence = GemiadamiData['competences'][number];

/**
 * One line for the certificate, then an item for each operation, indented by itself rather than
 * joined with a line break as entry does. Rule 'II/2', two capacities and a date give 'Kaptan /
 * Birinci Zabit (STCW II/2, alınış 18.03.2024)' as the first line.
 */
function competenceItems({ definitions, operations, stcwRule, dateOfCompetency, validity }: Competence) {
  // Definitions come as plain strings or as objects; one without a capacity adds nothing to the
  // head.
  const capacities = (definitions ?? []).map((one) => tx(typeof one === 'string' ? one : one.capacity));
  const rule = clean(stcwRule) && `STCW ${clean(stcwRule)}`;
  const facts = joinFilled(
    [rule, dated(txk('alınış {tarih}'), dateOfCompetency), dated(txk('geçerlilik {tarih}'), validity)],
    ', ',
  );
  // Without capacities the rule heads the line and still stands in the brackets: 'STCW IV/2 (STCW
  // IV/2)'.
  const head = joinFilled(capacities, ' / ') || rule || tx('Yeterlik');
  const lines = (operations ?? []).map((one) =>
    typeof one === 'string' ? one : line(one.function, one.level, one.limitations),
  );
  return [facts ? `${head} (${facts})` : head, ...lines.filter(Boolean).map((text) => INDENT + text)];
}

function registrySections({ gemiadamiData }: CvSubject): CvSection[] {
  const { competences, walletInfo: wallet, trainingCertificates, educationRecords } = gemiadamiData ?? {};
  // A date of issue or a status alone does not bring up the wallet section.
  const hasWallet = clean(wallet?.number) || clean(wallet?.dateOfExpiry);
  // Joins each record's name with one fact about it; a record without a name is dropped, whatever
  // its fact.
  const named = <Record extends { name?: string; internationalName?: string }>(
    records: readonly Record[] | undefined,
    factOf: (record: Record) => unknown,
  ) =>
    (records ?? []).flatMap((record) => {
      const name = recordName(record);
      return name ? [dashed(name, factOf(record))] : [];
    });
  // Made before the sections, because the title states how many certificates are left.
  const certificates = named(trainingCertificates, (one) =>
    dated(txk('geçerlilik {tarih}'), one.dateOfExpiry),
  );
  return [
    items(tx('Yeterlik'), (competences ?? []).flatMap(competenceItems), true),
    official(
      tx('Gemiadamı Cüzdanı'),
      hasWallet
        ? [
            [tx('Cüzdan No'), wallet?.number],
            [tx('Veriliş'), wallet?.dateOfIssue],
            [tx('Geçerlilik'), wallet?.dateOfExpiry],
            [tx('Durum'), wallet?.statusId],
          ]
        : [],
    ),
    items(`${tx('Eğitim Sertifikaları')} (${certificates.length})`, certificates, true),
    items(
      tx('Tamamlanan Eğitimler'),
      named(educationRecords, (one) => one.completionDate),
      true,
    ),
  ];
}

/**
 * These sections keep dogrulanmis false, the default of items, since the seafarer is their source.
 */
function uploadedCvSections({ bio, cvExtract }: CvSubject): CvSection[] {
  const { ozet, denizDeneyimi, karaDeneyimi, sertifikalar, egitim, beceriler, diller } = cvExtract ?? {};
  // Filtered here already, not just in items, so that the count in the title matches the entries
  // listed.
  const atSea = (denizDeneyimi ?? [])
    .map((one) =>
      entry(
        dashed(one.pozisyon, one.gemi),
        line(one.sirket, one.gemiTipi, one.tonaj, one.donem, one.sure),
        clean(one.aciklama),
      ),
    )
    .filter(Boolean);
  const certificates = (sertifikalar ?? []).map((one) => tx(clean(one))).filter(Boolean);
  const skills = joinFilled((beceriler ?? []).map(clean), ', ');
  const languages = joinFilled(
    (diller ?? []).map(({ dil, seviye }) => dashed(dil, seviye)),
    ', ',
  );
  return [
    items(tx('Profesyonel Özet'), clean(bio) ? [] : [clean(ozet)]),
    items(tx("Deniz Hizmeti — CV'den ({n} kayıt)", { n: atSea.length }), atSea),
    items(
      tx("Kara Deneyimi — CV'den"),
      (karaDeneyimi ?? []).map((one) =>
        entry(dashed(one.pozisyon, one.kurum), line(one.donem, one.aciklama)),
      ),
    ),
    items(tx("Sertifikalar — CV'den ({n})", { n: certificates.length }), certificates),
    items(
      tx('Eğitim‖okul'),
      (egitim ?? []).map(({ okul, bolum, yil }) => line(okul, bolum, yil)),
    ),
    items(tx('Beceriler ve Diller'), [
      skills && tx('Beceriler: {liste}', { liste: skills }),
      languages && tx('Diller: {liste}', { liste: languages }),
    ]),
  ];
}

/**
 * Whole years and the months left over: 6 gives '6 ay', 24 gives '2 yıl', 14 gives '1 yıl 2 ay'.
 */
function spell(months: number) {
  const yil = Math.floor(months / 12);
  const kalan = months % 12;
  if (yil === 0) return tx('{duration} ay', { duration: months });
  return kalan === 0 ? tx('{yil} yıl', { yil }) : tx('{yil} yıl {kalan} ay', { yil, kalan });
}

/** Further fields that other editors than ours have stored. */
type Contract = ExperienceEntry & {
  [Field in 'vesselDwt' | 'vesselFlag' | 'mainEngine' | 'period']?: string;
};

/** Contracts that only the profile knows: those on a ship that the CV names are listed there. */
function ownContracts({ experience, cvExtract }: CvSubject): Contract[] {
  // A stored experience that is not a list counts as no contracts.
  if (!Array.isArray(experience)) return [];
  // The ships of the CV, by key; without an extract the set is empty and each contract stays.
  const told = new Set(cvExtract?.denizDeneyimi?.map(({ gemi }) => shipNameKey(gemi)));
  return experience.filter(({ vesselName }) => {
    const key = shipNameKey(vesselName);
    // An empty key matches nothing. Without this test, a CV entry that lacks a ship name would put
    // '' in the set and hide each contract that lacks one too.
    return !key || !told.has(key);
  });
}

function profileSection(contracts: readonly Contract[], months: number): CvSection {
  // With 0 months the title names no total.
  const title = months
    ? tx('Deniz Hizmeti — profilden (toplam {sure})', { sure: spell(months) })
    : tx('Deniz Hizmeti — profilden');
  const told = contracts.map((one) => {
    const duration = ayaCevir(one.duration);
    return entry(
      dashed(tx(clean(one.position)), one.vesselName),
      line(
        clean(one.company) || one.lastCompany,
        tx(clean(one.vesselType)),
        one.vesselDwt,
        clean(one.vesselFlag) && tx('{bayrak} bayrak', { bayrak: clean(one.vesselFlag) }),
        one.mainEngine,
        one.period,
        duration > 0 ? tx('{duration} ay', { duration }) : '',
      ),
    );
  });
  return items(title, told);
}

/** In place of what the registry would say. */
function uploadedPapers({ gemiadamiData, documents }: CvSubject): string[] {
  if (gemiadamiData) return [];
  return Object.entries(documents ?? {}).flatMap(([id, paper]) => {
    const isVerified = paper?.verificationStatus === 'verified';
    // Verification alone is enough to list a paper, even without a file or url; an expiry date
    // alone is not. The CV itself is never listed.
    if (id === 'cv' || !(paper?.hasFile || paper?.url || isVerified)) return [];
    // hasOwn keeps an id such as 'constructor' from finding something inherited from
    // Object.prototype.
    const label = Object.hasOwn(CV_DOCUMENT_LABELS, id) ? tx(CV_DOCUMENT_LABELS[id]) : id;
    const mark = isVerified ? '✓' : `(${tx('onay bekliyor')})`;
    return [`${dashed(label, dated(txk('son {tarih}'), paper?.expiryDate))} ${mark}`];
  });
}

/** A seafarer's CV as Keldo composes it for companies. Never holds phone or e-mail. */
export function keldoCvUret(user: CvSubject | null | undefined): RegistryCv {
  const subject = user ?? {};
  const { firstName, lastName, availableForWork, gemiadamiData } = subject;
  // Taken once for both the sum and the section, so that the total agrees with the contracts
  // listed.
  const contracts = ownContracts(subject);
  const toplamAy = contracts.reduce((sum, { duration }) => sum + ayaCevir(duration), 0);
  // The order here is the order in the CV; empty sections are still among them and go out when
  // bolumler is filtered.
  const sections = [
    ...registrySections(subject),
    ...uploadedCvSections(subject),
    profileSection(contracts, toplamAy),
    items(tx('Yüklü Belgeler'), uploadedPapers(subject)),
    official(tx('Künye'), [
      [tx('Uyruk'), gemiadamiData?.personalInfo?.nationality],
      [tx('Bağlama Limanı'), gemiadamiData?.personalInfo?.harborName],
    ]),
  ];
  return {
    ad: clean(subject.name) || joinFilled([clean(firstName), clean(lastName)], ' ') || '—',
    rutbe: tx(clean(subject.position)) || '—',
    konum: clean(subject.location) || clean(subject.city),
    dogrulamaYok: !gemiadamiData,
    musaitlik:
      typeof availableForWork === 'boolean'
        ? tx(availableForWork ? 'Çalışmaya müsait' : 'Şu an çalışmaya müsait değil')
        : undefined,
    ozet: clean(subject.bio) || undefined,
    bolumler: sections.filter(({ satirlar = [], maddeler = [] }) => satirlar.length + maddeler.length > 0),
    toplamAy,
    uretimTarihi: formatDay(new Date()),
  };
}
