/*
 * Shows a seafarer's registry record as a series of cards: the seaman's book first, then training
 * certificates, competences and education records. The three lists are mapped to one common entry
 * shape of title, facts and an optional extra, so a single component draws them all. Competences
 * use the extra for boxes that say what the holder may do on board. Field values are shown as the
 * registry gives them, except inside those boxes, where other languages than Turkish get a
 * translation.
 */
import type { ReactNode } from 'react';
import { aktifDil } from '@/i18n/aktifDil';
import { tx, txk } from '@/i18n/tx';
import type { Competence, GemiadamiData } from '@/utils/documents/gemiadami';
import { officialRankToAppRank } from '@/utils/ranks/officialRankToAppRank';
import { joinFilled } from '@/utils/text/joinFilled';
import { recordName } from '../recordName';
import { DetailCard } from './DetailCard';
import { Facts } from './Facts';

/** What the state's seafarer registry holds. */
export function RegistryRecord({ record }: { record: GemiadamiData }) {
  // Missing lists become empty ones, and an empty list gets no card. The seaman's book has no such
  // condition and is drawn for every record.
  const { competences = [], trainingCertificates = [], educationRecords = [] } = record;
  // An entry without a name is numbered by its place in the whole list, not among the unnamed
  // ones: if only the second certificate lacks a name, it is called number 2. Each fact is built
  // only when its field is filled, so no label stands without a value.
  return (
    <>
      <SeamansBook record={record} />
      {trainingCertificates.length > 0 && (
        <DetailCard
          title={tx('Eğitim Sertifikaları')}
          badge={tx('{trainingCertificatesSayisi} BELGE', {
            trainingCertificatesSayisi: trainingCertificates.length,
          })}
        >
          <Entries
            entries={trainingCertificates.map((one, at) => ({
              title: recordName(one) || tx('Sertifika {n}', { n: at + 1 }),
              facts: [
                one.stcwRule && tx('STCW:{stcwRule}', { stcwRule: one.stcwRule }),
                one.number && tx('No:{number}', { number: one.number }),
                one.dateOfIssue && tx('Veriliş:{dateOfIssue}', { dateOfIssue: one.dateOfIssue }),
                one.dateOfExpiry && tx('Bitiş:{dateOfExpiry}', { dateOfExpiry: one.dateOfExpiry }),
              ],
            }))}
          />
        </DetailCard>
      )}
      {competences.length > 0 && (
        <DetailCard
          title={tx('Yetkinlik Belgeleri')}
          badge={tx('{competencesSayisi} YETKİNLİK', { competencesSayisi: competences.length })}
        >
          <Entries
            entries={competences.map((one, at) => ({
              title: one.stcwRule || tx('Yetkinlik {n}', { n: at + 1 }),
              facts: [
                one.accessNo && tx('Yeterlik No:{accessNo}', { accessNo: one.accessNo }),
                one.dateOfCompetency &&
                  tx('Veriliş Tarihi:{dateOfCompetency}', { dateOfCompetency: one.dateOfCompetency }),
                one.validity && tx('Bitiş Tarihi:{validity}', { validity: one.validity }),
                one.approvedBy && tx('Onay:{approvedBy}', { approvedBy: one.approvedBy }),
              ],
              more: <Limits competence={one} />,
            }))}
          />
        </DetailCard>
      )}
      {educationRecords.length > 0 && (
        <DetailCard
          title={tx('Gemiadamı Eğitim Kayıtları')}
          badge={tx('{educationRecordsSayisi} KAYIT', { educationRecordsSayisi: educationRecords.length })}
        >
          <Entries
            entries={educationRecords.map((one, at) => ({
              title: recordName(one) || tx('Eğitim {v1} ', { v1: at + 1 }),
              facts: [
                one.completionDate && tx('Bitiriş:{completionDate}', { completionDate: one.completionDate }),
                one.authorizedCorporationCode &&
                  tx('Kurum:{authorizedCorporationCode}', {
                    authorizedCorporationCode: one.authorizedCorporationCode,
                  }),
              ],
            }))}
          />
        </DetailCard>
      )}
    </>
  );
}

/**
 * Either part of the record may be missing. Its fields then read as undefined and their rows are
 * left out, but the card and its badge remain. Person and book are two separate groups of facts,
 * so the book number starts on a new line.
 */
const SeamansBook = ({ record: { personalInfo: person, walletInfo: book } }: { record: GemiadamiData }) => (
  <DetailCard title={tx('Gemiadamı Cüzdanı')} badge={tx('DOĞRULANMIŞ')} tone="ok">
    <div className="space-y-3">
      <Facts
        rows={[
          [tx('Ad Soyad'), joinFilled([person?.name, person?.surname], ' ')],
          [tx('Doğum Tarihi'), person?.birthDate],
          [tx('Uyruk'), person?.nationality],
          [tx('Bağlama Limanı'), person?.harborName],
          [tx('Doğum Yeri'), person?.birthPlace],
        ]}
      />
      <Facts
        rows={[
          [tx('Cüzdan No'), book?.number],
          [tx('Veriliş'), book?.dateOfIssue],
          [tx('Geçerlilik'), book?.dateOfExpiry],
        ]}
      />
    </div>
  </DetailCard>
);

/**
 * Facts may hold undefined or empty strings, because callers build them with "field && text". They
 * are filtered when drawn, so callers need not clean the list.
 */
type Entry = { title: string; facts: readonly (string | undefined)[]; more?: ReactNode };

/**
 * Entries are keyed by place, while the facts within one are keyed by their own text. The label
 * inside each text keeps them apart: the same day as issue and expiry date still gives two
 * different keys.
 */
const Entries = ({ entries }: { entries: readonly Entry[] }) => (
  <ul className="divide-y divide-line">
    {entries.map(({ title, facts, more }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a renewed certificate has the name of the old one
      <li key={at} className="py-2.5 first:pt-0 last:pb-0">
        <p className="line-clamp-2 font-semibold text-sm">{title}</p>
        <p className="mt-0.5 flex flex-wrap gap-x-4 font-normal text-ink-sub text-row tabular-nums">
          {facts.map((fact) => fact && <span key={fact}>{fact}</span>)}
        </p>
        {more}
      </li>
    ))}
  </ul>
);

/**
 * Words for the field names known to occur in a box. A key that is not listed is shown as it is.
 * The lookup goes through Object.hasOwn, since a plain index would also find inherited members for
 * a key such as "constructor".
 */
const LIMIT_NAMES: Readonly<Record<string, string>> = {
  function: txk('Görev'),
  level: txk('Düzey'),
  limitations: txk('Sınırlamalar'),
  capacity: txk('Yeterlik'),
  limitationsApplying: txk('Uyg. Sınırlamalar'),
};

/** The registry is Turkish. As what somebody may serve is one of our ranks by another name. */
const inWords = (limit: string, text: string) =>
  aktifDil() === 'tr' ? text : tx((limit === 'capacity' && officialRankToAppRank(text)) || text);

/** What its holder may do on board, and as what. */
function Limits({ competence: { operations, definitions } }: { competence: Competence }) {
  // Operations and definitions may each be a plain string or an object. A string is wrapped under
  // the field it stands for, function for an operation and capacity for a definition, so that the
  // drawing below deals with objects only. The wrapping also matters for translation: under
  // capacity a text is first looked up as an official rank, and falls back to itself when no rank
  // is found. Null and missing lists both count as empty.
  const boxes = [
    ...(operations ?? []).map((one) => (typeof one === 'string' ? { function: one } : one)),
    ...(definitions ?? []).map((one) => (typeof one === 'string' ? { capacity: one } : one)),
  ];
  // Two operations and one definition make three boxes, operations first; with none, the empty
  // array draws nothing. Every field of a box is shown, and a null value becomes an empty text
  // instead of the word "null".
  return boxes.map((box, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: boxes have no names
    <div key={at} className="mt-2 rounded-xl bg-surface-hover px-3 py-2">
      <dl className="flex flex-wrap gap-x-5 gap-y-1.5">
        {Object.entries(box).map(([key, value]) => (
          <div key={key} className="min-w-0">
            <dt className="font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]">
              {Object.hasOwn(LIMIT_NAMES, key) ? tx(LIMIT_NAMES[key]) : key}
            </dt>
            <dd className="wrap-anywhere font-medium text-sm">{inWords(key, String(value ?? ''))}</dd>
          </div>
        ))}
      </dl>
    </div>
  ));
}
