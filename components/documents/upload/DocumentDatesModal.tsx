/*
 * Shows a waiting state while a paper is read, then a form in which its dates and number are
 * confirmed or typed. Each field shows what was typed, else what was read, else nothing, so a
 * reading is a suggestion that the seafarer can overrule. Validity is derived from these texts on
 * each render and decides whether saving is possible. Saving hands the texts to the parent, which
 * stores the paper and closes the dialog or leaves it open.
 */
import { Pencil, Sparkles, TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { DateField } from '@/components/ui/fields/DateField';
import { FormFoot } from '@/components/ui/fields/FormFoot';
import { TextField } from '@/components/ui/fields/TextField';
import { Notice } from '@/components/ui/Notice';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { Spinner } from '@/components/ui/Spinner';
import { type DocumentReadResult, isAiParseBlocked } from '@/services/documents/parseDocumentExpiry';
import { isCalendarDay, parseExpiry } from '@/utils/dates/crewDates';
import { DOCUMENT_TITLES, type DocumentTypeId } from '@/utils/documents/documentTypes';
import type { PaperDates } from './usePaperUpload';

type DocumentDatesModalProps = {
  open: boolean;
  typeId?: DocumentTypeId;
  /** Missing while the paper is being read. */
  read?: Partial<DocumentReadResult>;
  /** The registry's expiry date, where it is another one. */
  officialDate?: string;
  /**
   * Comes from the upload hook, which marks the paper's type as running while it is stored. It
   * locks both buttons of the form, so the paper is not sent twice.
   */
  isSaving: boolean;
  /**
   * Receives null for whatever was left empty; the expiry date is a calendar day by then, since
   * the submit button waits for isComplete.
   */
  onSave: (dates: PaperDates) => void;
  onClose: () => void;
};

/**
 * Counted in characters. A shorter text is taken as still being typed.
 */
const WHOLE_DATE = 10;

/** What is wrong with a date that is typed to its end. */
function faultOf(date: string, expiryDate?: string) {
  // Keeps an error from flashing up with the first digit. The submit button does not rely on this
  // message; isComplete tests the day itself.
  if (date.length < WHOLE_DATE) return undefined;
  if (!isCalendarDay(date)) return 'Takvimde böyle bir gün yok.';
  // Applies to the issue date, whose call passes the expiry date along; the expiry field passes
  // none and skips the comparison. Both texts are known to be calendar days here, which the two
  // assertions build on. Equal dates count as late because of >=.
  const isLate = isCalendarDay(expiryDate) && parseExpiry(date)! >= parseExpiry(expiryDate)!;
  return isLate ? 'Bitiş tarihinden önce olmalı.' : undefined;
}

/** The seafarer confirms or types until when a chosen paper is good. */
export function DocumentDatesModal({
  open,
  typeId,
  read,
  officialDate,
  isSaving,
  onSave,
  onClose,
}: DocumentDatesModalProps) {
  // Holds just the fields that were touched. A missing key means "show what was read", while an
  // empty string means that the seafarer cleared the field.
  const [typed, setTyped] = useState<Partial<Record<keyof PaperDates, string>>>({});
  const [lastRead, setLastRead] = useState(read);
  // Another paper, or its reading: what was typed for the last one is gone.
  if (read !== lastRead) {
    // State is set during rendering here, which makes React render again at once instead of
    // showing the old texts first. Storing the new reading ends the repetition, because the next
    // pass finds both equal. The comparison is by reference, so a reading that arrives as a new
    // object clears the typed texts even when its values are the same.
    setLastRead(read);
    setTyped({});
  }
  // The ?? lets an empty string through, so a date that was read and then deleted stays deleted.
  // With || it would jump back into the field.
  const textOf = (name: keyof PaperDates) => typed[name] ?? read?.[name] ?? '';
  const field = (name: keyof PaperDates) => ({
    value: textOf(name),
    // Builds on the latest state instead of the rendered one, so changes to two fields in a row do
    // not overwrite each other.
    onChange: (value: string) => setTyped((last) => ({ ...last, [name]: value })),
  });
  const expiryDate = textOf('expiryDate');
  const issueDate = textOf('issueDate');
  const issueFault = faultOf(issueDate, expiryDate);
  // The issue date is optional: empty passes, a real day before the expiry date passes, and a
  // half-typed one blocks saving although no error is shown for it yet.
  const isIssueGood = issueDate === '' || (isCalendarDay(issueDate) && !issueFault);
  const isComplete = isCalendarDay(expiryDate) && isIssueGood;
  // Compares with the text now in the field, not with the reading. Taking over the official date
  // therefore makes the notice disappear, and editing it afterwards brings the notice back. It is
  // a warning and does not block saving.
  const hasConflict = officialDate !== undefined && expiryDate !== officialDate;
  // Empty texts become null. The number is trimmed first, so " A12 " is saved as "A12" and a few
  // spaces alone as null.
  const save = () =>
    onSave({
      expiryDate: expiryDate || null,
      issueDate: issueDate || null,
      documentNumber: textOf('documentNumber').trim() || null,
    });

  // The footer is left out until there is a reading. Its submit button sits outside the form and
  // finds it through the id "document-dates", so the two names have to match.
  return (
    <Sheet
      open={open}
      onClose={onClose}
      held={isSaving}
      insist
      width={480}
      title="Belge Analizi"
      detail={typeId ? DOCUMENT_TITLES[typeId] : 'Belge'}
      footer={
        read && (
          <FormFoot
            form="document-dates"
            submitText="Kaydet"
            submitTone="primary"
            busy={isSaving}
            disabled={!isComplete}
            cancelDisabled={isSaving}
            onCancel={onClose}
          />
        )
      }
    >
      <p className="text-ink-sub text-sm">
        Lütfen tarihler belgedekiyle tam uyumlu giriniz. Ekibimiz tarafından kontrol edilecektir.
      </p>
      {read ? (
        <form
          id="document-dates"
          data-filled
          noValidate
          className="mt-5 space-y-4"
          onSubmit={(event) => {
            // Without this the browser would submit the form itself and load the page anew, losing
            // the chosen file, which is held in memory.
            event.preventDefault();
            save();
          }}
        >
          <Finding isFound={Boolean(read.expiryDate)} isSensitive={!!typeId && isAiParseBlocked(typeId)} />
          {hasConflict && (
            <Notice icon={TriangleAlert} tone="warn" title="Tarih Uyuşmazlığı">
              <p className="mt-0.5">
                {`Gemiadamı sisteminde Gemiadamı Cüzdanı bitiş tarihi ${officialDate} olarak kayıtlı.`}
              </p>
              <Button
                tone="plain"
                size="sm"
                className="mt-2.5"
                onClick={() => field('expiryDate').onChange(officialDate)}
              >
                {`Resmi tarihi kullan (${officialDate})`}
              </Button>
            </Notice>
          )}
          <DateField label="Geçerlilik Son Tarihi" {...field('expiryDate')} error={faultOf(expiryDate)} />
          <DateField label="Düzenleme Tarihi (opsiyonel)" {...field('issueDate')} error={issueFault} />
          <TextField
            label="Belge Numarası (opsiyonel)"
            placeholder="Belge No"
            autoComplete="off"
            {...field('documentNumber')}
          />
        </form>
      ) : (
        <div role="status" className="grid justify-items-center py-12 text-center">
          <Spinner className="size-9 text-blue-600 dark:text-blue-400" />
          <p className="mt-4 font-semibold text-body">AI belgeyi analiz ediyor...</p>
          <p className="mt-1 text-ink-sub text-sm">Geçerlilik tarihi tespit ediliyor</p>
        </div>
      )}
    </Sheet>
  );
}

/**
 * When sendFile skips the reading or gets none, it passes an empty object, which ends up here as
 * not found. The explanation about sensitive data is added in that case alone.
 */
const Finding = ({ isFound, isSensitive }: { isFound: boolean; isSensitive: boolean }) =>
  isFound ? (
    <Notice icon={Sparkles} tone="ok" title="AI tarafından tespit edildi" />
  ) : (
    <Notice icon={Pencil} title="Lütfen tarihi manuel girin">
      {isSensitive &&
        'Bu belge özel nitelikli kişisel veri olduğu için yapay zekâya gönderilmez. Belgen yüklenir ve ekibimizce incelenir.'}
    </Notice>
  );
