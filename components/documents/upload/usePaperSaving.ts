/*
 * Picks, checks and stores papers, and reports the outcome in alerts, so callers need little error
 * handling. There are two ways in: send stores a file and puts it up for review, saveVerified
 * stores a paper that a scan has proven. Both run their storing inside during, which keeps the set
 * of types at work that the upload hook reads for its busy states. In both, the file is admitted
 * before anything is stored.
 */
import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Profile } from '@/services/account/accountDocument';
import { checkPaperFile, type PaperFile, uploadedEntry } from '@/services/documents/paperFile';
import { saveVerifiedPaper } from '@/services/documents/saveVerifiedPaper';
import { sendForReview } from '@/services/documents/sendForReview';
import { storeDocumentFile } from '@/services/documents/storeDocumentFile';
import { pickFile } from '@/services/pickFile';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { DOCUMENT_TITLES, type DocumentTypeId } from '@/utils/documents/documentTypes';
import type { ScannedType } from '@/utils/documents/judgeScan';
import type { ScanResult } from '@/utils/documents/scanResult';

/** Chooses and stores papers, and tells how that went. Several may be on their way. */
export function usePaperSaving(profile: Profile) {
  const { showAlert } = useAlert();
  // A set rather than a flag, because papers of different types can be stored at the same time. It
  // is replaced by a copy on each change, since React would not notice an addition to the same
  // set.
  const [running, setRunning] = useState<ReadonlySet<DocumentTypeId>>(new Set());

  const fail = (message: string) => void showAlert({ type: 'error', title: 'Hata', message });
  const failUpload = () => fail('Belge yüklenirken bir sorun oluştu.');

  // Marks a type as running for as long as work takes and passes its result or its error on to the
  // caller.
  async function during<Result>(typeId: DocumentTypeId, work: () => Promise<Result>): Promise<Result> {
    setRunning((last) => new Set(last).add(typeId));
    try {
      // The await is needed: returning the bare promise would run the finally block at once and
      // clear the mark while the work still goes on.
      return await work();
    } finally {
      setRunning((last) => new Set([...last].filter((id) => id !== typeId)));
    }
  }

  // Files from the picker and pictures from the scanner pass through the same check. A null means
  // that the refusal has already been shown, so callers just stop.
  async function admit(content: Blob, name: string): Promise<PaperFile | null> {
    const check = await checkPaperFile(content, name);
    if ('paper' in check) return check.paper;
    // The refusal is spread last, so its own fields win over the defaults before it.
    void showAlert({ type: 'warning', cancelText: null, ...check.refusal });
    return null;
  }
  /** A file that may be stored; null after everything that ends the upload, told where there is something to tell. */
  async function choosePaper(): Promise<PaperFile | null> {
    // When no file was chosen, the falsy result is returned as it is and nothing is said.
    const file = await pickFile('image/*,application/pdf');
    return file && admit(file, file.name);
  }

  /** Stores a paper that Keldo's staff look through. Tells whether its file was stored. */
  const send = (typeId: DocumentTypeId, paper: PaperFile, dates: DocumentEntry): Promise<boolean> =>
    during(typeId, async () => {
      try {
        // The file goes first and the entry second, so a failed upload never leaves an entry
        // waiting for review without its file.
        await storeDocumentFile(profile.uid, typeId, paper.content, paper.type);
      } catch {
        failUpload();
        // False keeps the dates dialog open in saveDates, ready for another attempt.
        return false;
      }
      try {
        // The status is set after the spread, so whatever dates holds, the entry starts as
        // pending.
        const entry = uploadedEntry(paper, { ...dates, verificationStatus: 'pending' });
        await sendForReview(profile, typeId, entry);
      } catch {
        fail('Belge kaydedilirken bir sorun oluştu.');
        // True although the entry failed, because the answer is about the file. saveDates closes
        // the dialog on it.
        return true;
      }
      void showAlert({
        type: 'pending',
        title: 'Onay Bekliyor',
        message: `${DOCUMENT_TITLES[typeId]} başarıyla yüklendi. Belgeniz ortalama 3 iş günü içerisinde incelenecektir. Ekibimiz tarafından onaylanırsa profilinize işlenecektir.`,
      });
      return true;
    });

  /** Stores a paper that the scanner has proven to be the seafarer's own: nobody looks through it again. */
  async function saveVerified(typeId: ScannedType, { imageUri, rawValue }: ScanResult) {
    const isPassport = typeId === 'passport';
    let until = '';
    try {
      // A passport's scan has already taken the picture that is to be stored, whereas the QR code
      // of a criminal record brings no file, so one is picked now. A null ends the method without
      // a success message.
      const paper = isPassport ? await admit(await fetchPicture(imageUri), 'passport') : await choosePaper();
      if (!paper) return;
      // The mark covers the storing alone, so the type does not count as running while the picker
      // is open.
      const { expiryDate } = await during(typeId, () =>
        saveVerifiedPaper(profile.uid, typeId, paper, rawValue),
      );
      if (expiryDate) until = ` Bitiş: ${expiryDate}`;
    } catch {
      // Also reached when the picture cannot be fetched. The return keeps the success message
      // below from following the error.
      return failUpload();
    }
    void showAlert({
      type: 'success',
      title: 'Doğrulandı ✓',
      message: isPassport
        ? `Pasaport MRZ ile doğrulandı.${until}`
        : 'Sabıka Kaydı QR ile doğrulandı. Otomatik: 1 ay geçerli.',
    });
  }

  return { running, choosePaper, send, saveVerified };
}

/**
 * A missing address throws instead of returning null, so that saveVerified reports it like any
 * other failed upload.
 */
async function fetchPicture(address: string | undefined): Promise<Blob> {
  if (!address) throw new Error('The scanner kept no picture.');
  return (await fetch(address)).blob();
}
