import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Profile } from '@/services/account/accountDocument';
import { judgeScan, type ScannedType } from '@/services/documents/judgeScan';
import {
  checkPaperFile,
  type PaperFile,
  readPaperDates,
  uploadedEntry,
} from '@/services/documents/paperFile';
import { type DocumentReadResult, isAiParseBlocked } from '@/services/documents/parseDocumentExpiry';
import { saveVerifiedPaper } from '@/services/documents/saveVerifiedPaper';
import { sendForReview } from '@/services/documents/sendForReview';
import { storeDocumentFile } from '@/services/documents/storeDocumentFile';
import { pickFile } from '@/services/pickFile';
import { autoExpiryDate } from '@/utils/documents/autoExpiryDate';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import {
  AUTO_EXPIRY,
  DOCUMENT_TITLES,
  DOCUMENT_TYPES,
  type DocumentTypeId,
} from '@/utils/documents/documentTypes';
import type { ScanResult } from '@/utils/documents/scanResult';
import { SCAN_FAULTS } from './scanFaults';

/** "direct" goes straight to the file: neither scanner nor registry is offered again. */
type Mode = 'normal' | 'direct';
export type PaperDates = Pick<DocumentEntry, 'expiryDate' | 'issueDate' | 'documentNumber'>;

/** The dialog that an upload has arrived at. */
export type UploadStep =
  | { kind: 'consent'; typeId: DocumentTypeId; mode: Mode }
  | { kind: 'registry'; typeId: DocumentTypeId }
  | { kind: 'scanner'; typeId: ScannedType }
  | {
      kind: 'dates';
      typeId: DocumentTypeId;
      paper: PaperFile;
      /** Missing while the paper is being read. */
      read?: Partial<DocumentReadResult>;
      /** The registry's expiry date, where it is another one. */
      officialDate?: string;
    };

const fromRegistry = (typeId: DocumentTypeId) =>
  DOCUMENT_TYPES.some((type) => type.id === typeId && 'fromUab' in type);

/** Every way of a paper into the wallet, from consent to entry. One dialog is open at a time; uploads run beside each other. */
export function usePaperUpload(profile: Profile) {
  const { showAlert } = useAlert();
  const [step, setStep] = useState<UploadStep | null>(null);
  const [running, setRunning] = useState<ReadonlySet<DocumentTypeId>>(new Set());

  const fail = (message: string) => void showAlert({ type: 'error', title: 'Hata', message });
  const failUpload = () => fail('Belge yüklenirken bir sorun oluştu.');
  const askConsent = (typeId: DocumentTypeId, mode: Mode) => setStep({ kind: 'consent', typeId, mode });

  /** Marks the paper as busy meanwhile. */
  async function during<Result>(typeId: DocumentTypeId, work: () => Promise<Result>): Promise<Result> {
    setRunning((last) => new Set(last).add(typeId));
    try {
      return await work();
    } finally {
      setRunning((last) => new Set([...last].filter((id) => id !== typeId)));
    }
  }

  /** A file that may be stored; null after everything that ends the upload, told where there is something to tell. */
  async function choosePaper(): Promise<PaperFile | null> {
    const file = await pickFile('image/*,application/pdf');
    return file && admit(file, file.name);
  }
  async function admit(content: Blob, name: string): Promise<PaperFile | null> {
    const check = await checkPaperFile(content, name);
    if ('paper' in check) return check.paper;
    void showAlert({ type: 'warning', ...check.refusal });
    return null;
  }

  /** Stores a paper that Keldo's staff look through. Tells whether its file was stored. */
  async function send(typeId: DocumentTypeId, paper: PaperFile, dates: DocumentEntry): Promise<boolean> {
    try {
      await storeDocumentFile(profile.uid, typeId, paper.content, paper.type);
    } catch {
      failUpload();
      return false;
    }
    try {
      await sendForReview(profile, typeId, uploadedEntry(paper, { ...dates, verificationStatus: 'pending' }));
    } catch {
      fail('Belge kaydedilirken bir sorun oluştu.');
      return true;
    }
    void showAlert({
      type: 'pending',
      title: 'Onay Bekliyor',
      message: `${DOCUMENT_TITLES[typeId]} başarıyla yüklendi. Belgeniz ortalama 3 iş günü içerisinde incelenecektir. Ekibimiz tarafından onaylanırsa profilinize işlenecektir.`,
    });
    return true;
  }

  async function sendFile(typeId: DocumentTypeId, mode: Mode) {
    const paper = await choosePaper();
    if (!paper) return;
    if (AUTO_EXPIRY[typeId]) {
      const dates = { expiryDate: autoExpiryDate(typeId), issueDate: null, documentNumber: null };
      await during(typeId, () => send(typeId, paper, { ...dates, autoExpiry: true }));
      return;
    }
    const asked = { kind: 'dates', typeId, paper } as const;
    setStep(asked);
    const read = isAiParseBlocked(typeId) ? undefined : await readPaperDates(paper, typeId);
    const official = typeId === 'seaman_book' && profile.gemiadamiData?.walletInfo?.dateOfExpiry;
    const isOther = mode === 'normal' && official && read?.expiryDate && read.expiryDate !== official;
    setStep((now) =>
      // Cancelled meanwhile, it stays so.
      now === asked ? { ...asked, read: read ?? {}, ...(isOther && { officialDate: official }) } : now,
    );
  }

  async function saveDates(dates: PaperDates) {
    if (step?.kind !== 'dates') return;
    const { typeId, paper } = step;
    const isStored = await during(typeId, () => send(typeId, paper, { ...dates, reviewDocId: null }));
    // After a failed upload the dates that were typed stay for the next attempt.
    if (isStored) setStep((now) => (now === step ? null : now));
  }

  function startUpload() {
    if (step?.kind !== 'consent') return;
    const { typeId, mode } = step;
    setStep(null);
    if (mode === 'normal') {
      if (typeId === 'criminal_record' || typeId === 'passport') return setStep({ kind: 'scanner', typeId });
      if (fromRegistry(typeId) && !profile.gemiadamiData) return setStep({ kind: 'registry', typeId });
    }
    void sendFile(typeId, mode);
  }

  async function handleScanResult(typeId: ScannedType, result: ScanResult) {
    setStep(null);
    const verdict = judgeScan(typeId, result, profile);
    if ('source' in verdict) return saveVerified(typeId, result, verdict.source);
    const told = showAlert(SCAN_FAULTS[typeId][verdict.fault]);
    if (verdict.fault !== 'nothing read') return;
    if (typeId === 'criminal_record') await told;
    askConsent(typeId, 'direct');
  }

  /** Stores a paper that the scanner has proven to be the seafarer's own: nobody looks through it again. */
  async function saveVerified(
    typeId: ScannedType,
    { imageUri, expiryDate: readDate = '', issueDate, documentNumber }: ScanResult,
    verificationSource: DocumentEntry['verificationSource'],
  ) {
    const isPassport = typeId === 'passport';
    const expiryDate = isPassport ? readDate || null : autoExpiryDate(typeId);
    try {
      const paper = isPassport ? await admit(await fetchPicture(imageUri), 'passport') : await choosePaper();
      if (!paper) return;
      const entry = uploadedEntry(paper, {
        expiryDate,
        issueDate: issueDate ?? null,
        documentNumber: documentNumber ?? null,
        verificationStatus: 'verified',
        verificationSource,
        autoExpiry: !isPassport,
      });
      await during(typeId, () => saveVerifiedPaper(profile, typeId, paper, entry));
    } catch {
      return failUpload();
    }
    const until = expiryDate ? ` Bitiş: ${expiryDate}` : '';
    void showAlert({
      type: 'success',
      title: 'Doğrulandı ✓',
      message: isPassport
        ? `Pasaport MRZ ile doğrulandı.${until}`
        : 'Sabıka Kaydı QR ile doğrulandı. Otomatik: 1 ay geçerli.',
    });
  }

  return {
    step,
    isBusy: (typeId: DocumentTypeId) =>
      running.has(typeId) || (step?.kind === 'dates' && step.typeId === typeId),
    isSaving: step !== null && running.has(step.typeId),
    open: (typeId: DocumentTypeId) => askConsent(typeId, 'normal'),
    openDirect: (typeId: DocumentTypeId) => askConsent(typeId, 'direct'),
    close: () => setStep(null),
    startUpload,
    saveDates,
    handleScanResult,
  };
}

async function fetchPicture(address: string | undefined): Promise<Blob> {
  if (!address) throw new Error('The scanner kept no picture.');
  return (await fetch(address)).blob();
}
