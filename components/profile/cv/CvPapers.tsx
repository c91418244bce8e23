/*
 * Shows the part of the CV that rests on papers: identity documents and visas, STCW certificates,
 * approved trainings, competencies and sea service. CvPapers takes the lists from the CV and draws
 * a block for each that has entries; Documents handles the single papers, after paperOf and visaOf
 * have prepared them for display. Missing values are dropped at the last step, by Values,
 * PaperCard or a check beside the element, so rows can be passed on unchecked.
 */
import { Award, BadgeCheck, BookOpenCheck, ScrollText, Ship } from 'lucide-react';
import type { Cv } from '@/services/cv/cv';
import { CvBlock, Period, Values } from './CvBlock';
import { engineLine, paperOf, shipLine, visaOf } from './cvTexts';
import { Each } from './Each';

/** Papers, certificates and ships: what proves the rank. */
export function CvPapers({ cv }: { cv: Cv }) {
  // A list that is undefined becomes an empty one, so its block is skipped. documents has no
  // default: without it there is no block for papers and visas at all.
  const { documents, stcwCertifications = [], approvedTrainingCertificates = [] } = cv;
  // A competency is headed by its stcwRule, or by function when there is none. With both, function
  // moves to the row 'Görev'; with function alone that row has no value and is left out, so the
  // same text is not printed twice. Sea service has a fallback too: a record without vesselName is
  // headed by its company.
  const { competencyDocuments = [], seaService = [] } = cv;
  // The order here is the order on the page. The two counts are passed after a length check, so
  // their badges get at least 1.
  return (
    <>
      {documents && <Documents documents={documents} />}
      {stcwCertifications.length > 0 && (
        <CvBlock icon={Award} title="STCW Sertifikaları">
          <ul className="grid gap-x-8 sm:grid-cols-2">
            <Each of={stcwCertifications}>
              {({ name, standard, expiry }) => (
                <li className="flex items-baseline justify-between gap-4 border-line border-b py-2.5">
                  <span className="min-w-0 text-sm">
                    <span className="font-semibold">{name}</span>
                    <span className="block text-caption text-ink-sub">{standard}</span>
                  </span>
                  {expiry && (
                    <span className="shrink-0 text-caption text-ink-sub tabular-nums">⏱ {expiry}</span>
                  )}
                </li>
              )}
            </Each>
          </ul>
        </CvBlock>
      )}
      {approvedTrainingCertificates.length > 0 && (
        <CvBlock
          icon={BookOpenCheck}
          title="Onaylı Eğitim Belgeleri"
          count={approvedTrainingCertificates.length}
        >
          <ul className="space-y-4">
            <Each of={approvedTrainingCertificates}>
              {({ name, internationalName, number, stcwRule, dateOfIssue, dateOfExpiry }) => (
                <li>
                  <p className="font-semibold text-sm">{name}</p>
                  {internationalName && (
                    <p lang="en" className="font-normal text-ink-sub text-section italic">
                      {internationalName}
                    </p>
                  )}
                  <Values
                    values={[
                      ['Belge No', number],
                      ['STCW', stcwRule],
                      ['Verilme', dateOfIssue],
                      ['Bitiş', dateOfExpiry, 'red'],
                    ]}
                  />
                </li>
              )}
            </Each>
          </ul>
        </CvBlock>
      )}
      {competencyDocuments.length > 0 && (
        <CvBlock icon={BadgeCheck} title="Yetkinlik Belgeleri" count={competencyDocuments.length}>
          <ul className="space-y-4">
            <Each of={competencyDocuments}>
              {(competency) => (
                <li>
                  <p className="font-semibold text-sm">{competency.stcwRule || competency.function}</p>
                  <Values
                    values={[
                      ['Yeterlik No', competency.accessNo],
                      ['Verilme', competency.dateOfCompetency],
                      ['Bitiş', competency.validity, 'red'],
                      ['Onay', competency.approvedBy],
                      ['Görev', competency.stcwRule && competency.function],
                      ['Düzey', competency.level],
                    ]}
                  />
                </li>
              )}
            </Each>
          </ul>
        </CvBlock>
      )}
      {seaService.length > 0 && (
        <CvBlock icon={Ship} title="Deniz Hizmeti">
          <ul className="space-y-4">
            <Each of={seaService}>
              {(service) => (
                <Period
                  title={service.vesselName || service.company}
                  line={shipLine(service)}
                  time={service.period}
                >
                  <p className="font-normal text-ink-sub text-section">{engineLine(service)}</p>
                </Period>
              )}
            </Each>
          </ul>
        </CvBlock>
      )}
    </>
  );
}

/**
 * NonNullable, because the caller has already checked documents; the papers inside it may still be
 * missing one by one.
 */
function Documents({ documents }: { documents: NonNullable<Cv['documents']> }) {
  // paperOf runs only for a paper that is there. Otherwise book stays without a value and its card
  // is not drawn; passport works the same way.
  const book = documents.seamansBook && paperOf(documents.seamansBook);
  const passport = documents.passport && paperOf(documents.passport);
  // Single values that need no card of their own. visaOf is called without a check first, unlike
  // paperOf, and where it gives no value the tile is left out. The labels are the keys, so they
  // must differ.
  const validities = [
    ['STCW Geçerlilik', documents.stcwCertValidity],
    ['Sağlık Raporu', documents.healthReport],
    ['ABD Vizesi (C1/D)', visaOf(documents.usVisa)],
    ['Schengen Vizesi', visaOf(documents.schengenVisa)],
  ] as const;
  return (
    <CvBlock icon={ScrollText} title="Belgeler & Vize">
      <div className="grid gap-3 sm:grid-cols-2">
        {book && (
          <PaperCard
            title="Gemiadamı Cüzdanı"
            values={[
              ['Durum', book.status],
              ['Cüzdan No', book.number],
              ['Verilme', book.dateOfIssue],
              ['Bitiş', book.dateOfExpiry],
            ]}
          />
        )}
        {passport && (
          <PaperCard
            title="Pasaport"
            values={[
              ['Durum', passport.status],
              ['Pasaport No', passport.number],
              ['Bitiş', passport.dateOfExpiry],
            ]}
          />
        )}
      </div>
      <dl className="mt-3 grid cramped:grid-cols-1 grid-cols-2 gap-3 sm:grid-cols-3">
        {validities.map(
          ([label, value]) =>
            value && (
              <div key={label} className="rounded-2xl border border-line px-4 py-2.5">
                <dt className="text-caption text-ink-sub">{label}</dt>
                <dd className="wrap-anywhere mt-0.5 font-semibold text-sm tabular-nums">{value}</dd>
              </div>
            ),
        )}
      </dl>
    </CvBlock>
  );
}

/**
 * Pairs of label and value. A missing value is allowed, so callers can list their rows without
 * conditions.
 */
type PaperCardProps = { title: string; values: readonly (readonly [string, string | undefined])[] };

/**
 * Label and value stand at opposite ends of a line, unlike in Values, where the pairs follow one
 * another and wrap. A card whose values are all missing still shows its title.
 */
const PaperCard = ({ title, values }: PaperCardProps) => (
  <section className="rounded-2xl bg-surface-hover p-4">
    <h4 className="font-bold text-sm">{title}</h4>
    <dl className="mt-2 space-y-1 text-sm">
      {values.map(
        ([label, value]) =>
          value && (
            <div key={label} className="flex justify-between gap-4">
              <dt className="text-ink-sub">{label}</dt>
              <dd className="wrap-anywhere text-right font-medium tabular-nums">{value}</dd>
            </div>
          ),
      )}
    </dl>
  </section>
);
