/*
 * Shows a fetched registry record in a sheet and lets the person approve or cancel it. Nothing is
 * stored here: both outcomes go back through onApprove and onClose. The record is spread into
 * RecordPreview, which divides it into a Part for each section and a Paper for each card. Paper
 * passes its label and value pairs on to RecordFacts, and competences add their operations and
 * definitions as children.
 */
import type { ReactNode } from 'react';
import { CompetenceDetails, RecordFacts } from '@/components/documents/recordFacts';
import { Button } from '@/components/ui/Button';
import { Sheet } from '@/components/ui/overlays/Sheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { joinFilled } from '@/utils/text/joinFilled';

/**
 * open and onClose come from OverlayProps; the caller owns whether the sheet is shown.
 */
type GemiadamiPreviewModalProps = OverlayProps & {
  record: GemiadamiData;
  /**
   * Goes to the approve button alone; the cancel button is not given it.
   */
  busy: boolean;
  /**
   * Approving does not close the sheet by itself. It stays until the caller changes open, so a
   * save that fails leaves the record on screen for another try.
   */
  onApprove: () => void;
};

/** The registry's record before it becomes part of the account. */
export const GemiadamiPreviewModal = ({
  open,
  onClose,
  record,
  busy,
  onApprove,
}: GemiadamiPreviewModalProps) => (
  <Sheet
    open={open}
    onClose={onClose}
    insist
    height="max-h-[85%]"
    title="Ön İzleme"
    detail="Bilgileri kontrol edin ve onaylayın"
    footer={
      <div className="flex gap-2.5">
        <Button tone="plain" size="lg" onClick={onClose}>
          İptal
        </Button>
        <Button size="lg" busy={busy} onClick={onApprove} className="min-w-0 flex-1">
          ✅ Onayla ve Kaydet
        </Button>
      </div>
    }
  >
    {/* biome-ignore lint/a11y/noNoninteractiveTabindex: without it no key scrolls */}
    <article tabIndex={0} aria-label="Bakanlık kaydı" className="space-y-6 outline-none">
      <RecordPreview {...record} />
    </article>
  </Sheet>
);

/**
 * Lists left undefined become empty, so their sections drop out while the closing line still
 * counts them as 0. walletInfo has no default and is tested instead. Entries without a heading of
 * their own are numbered from one: the second competence, at index 1, reads "Yetkinlik 2" if its
 * stcwRule is empty.
 */
function RecordPreview({
  personalInfo,
  walletInfo,
  competences = [],
  trainingCertificates = [],
  educationRecords = [],
}: GemiadamiData) {
  // Taken apart without a check, so personalInfo must be present in any record that is previewed.
  const { name, surname, harborName, nationality, birthPlace } = personalInfo;
  return (
    <>
      <Part title="Gemiadamı Bilgileri">
        <Paper
          values={[
            ['Ad Soyad', joinFilled([name, surname], ' ')],
            ['Sicil Limanı', harborName],
            ['Uyruk', nationality],
            ['Doğum Yeri', birthPlace],
          ]}
        />
      </Part>
      {walletInfo && (
        <Part title="🪪 Cüzdan Bilgileri">
          <Paper
            values={[
              ['Cüzdan No', walletInfo.number],
              ['Veriliş Tarihi', walletInfo.dateOfIssue],
              ['Bitiş Tarihi', walletInfo.dateOfExpiry],
            ]}
          />
        </Part>
      )}
      {competences.length > 0 && (
        <Part title={`🎯 Yetkinlikler (${competences.length})`}>
          {competences.map((competence, at) => (
            <Paper
              // biome-ignore lint/suspicious/noArrayIndexKey: the registry's own order; numbers may be missing
              key={at}
              title={competence.stcwRule || `Yetkinlik ${at + 1}`}
              values={[
                ['Yeterlik No', competence.accessNo],
                ['Veriliş Tarihi', competence.dateOfCompetency],
                ['Bitiş Tarihi', competence.validity],
                ['Onaylayan', competence.approvedBy],
              ]}
            >
              <CompetenceDetails part="operation" elements={competence.operations} />
              <CompetenceDetails part="definition" elements={competence.definitions} />
            </Paper>
          ))}
        </Part>
      )}
      {trainingCertificates.length > 0 && (
        <Part title={`📜 Eğitim Belgeleri (${trainingCertificates.length})`}>
          {trainingCertificates.map((certificate, at) => (
            <Paper
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              key={at}
              title={certificate.name || `Belge ${at + 1}`}
              line={certificate.internationalName}
              values={[
                ['Belge No', certificate.number],
                ['STCW', certificate.stcwRule],
                ['Veriliş', certificate.dateOfIssue],
                ['Bitiş', certificate.dateOfExpiry],
              ]}
            />
          ))}
        </Part>
      )}
      {educationRecords.length > 0 && (
        <Part title={`🎓 Eğitim Kayıtları (${educationRecords.length})`}>
          {educationRecords.map((education, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <Paper key={at} title={education.name || `Eğitim ${at + 1}`} line={education.internationalName}>
              {education.completionDate && (
                <p className="mt-1 text-ink-sub text-sm">Tamamlanma: {education.completionDate}</p>
              )}
            </Paper>
          ))}
        </Part>
      )}
      <p className="text-center text-ink-sub text-sm">
        {competences.length} yetkinlik • {trainingCertificates.length} belge • {educationRecords.length}{' '}
        eğitim
      </p>
    </>
  );
}

/**
 * The heading is drawn even if there are no children, which is why RecordPreview tests for content
 * before it uses a Part for the wallet or a list.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h3 className="mb-2.5 text-h4">{title}</h3>
    <div className="space-y-2.5">{children}</div>
  </section>
);

/**
 * Each piece is optional and drawn just when given: the personal data come without a title, the
 * education records without values.
 */
type PaperProps = {
  title?: string;
  /** The paper's international name. */
  line?: string;
  /**
   * Derived from the props of RecordFacts, so the pairs accepted here follow that component if its
   * type changes.
   */
  values?: Parameters<typeof RecordFacts>[0]['values'];
  children?: ReactNode;
};

/**
 * Title and line are tested for truth, so an empty string leaves out its element as undefined
 * does. The facts get a top margin only below a title; without one they would start with a gap
 * inside the card's padding.
 */
const Paper = ({ title, line, values, children }: PaperProps) => (
  <article className="rounded-2xl border border-line p-4">
    {title && <h4 className="wrap-break-word font-bold text-[15px]/5">{title}</h4>}
    {line && <p className="mt-0.5 text-ink-sub text-sm italic">{line}</p>}
    {values && <RecordFacts values={values} className={title ? 'mt-3' : ''} />}
    {children}
  </article>
);
