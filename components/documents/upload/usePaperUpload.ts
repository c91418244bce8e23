import { useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import type { Profile } from '@/services/account/accountDocument';
import { type PaperFile, readPaperDates } from '@/services/documents/paperFile';
import { type DocumentReadResult, isAiParseBlocked } from '@/services/documents/parseDocumentExpiry';
import { autoExpiryDate } from '@/utils/documents/autoExpiryDate';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { AUTO_EXPIRY, DOCUMENT_TYPES, type DocumentTypeId } from '@/utils/documents/documentTypes';
import { judgeScan, type ScannedType } from '@/utils/documents/judgeScan';
import type { ScanResult } from '@/utils/documents/scanResult';
import { SCAN_FAULTS } from './scanFaults';
import { usePaperSaving } from './usePaperSaving';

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

/** Such a file goes to no AI model. A passport's photo does, with a consent of its own; a file in its place does not. */
export const isTypedByHand = (typeId: DocumentTypeId, mode: Mode) =>
  isAiParseBlocked(typeId) || (typeId === 'passport' && mode === 'direct');

const fromRegistry = (typeId: DocumentTypeId) =>
  DOCUMENT_TYPES.some((type) => type.id === typeId && 'fromUab' in type);

/** Every way of a paper into the wallet, from consent to entry. One dialog is open at a time. */
export function usePaperUpload(profile: Profile) {
  const { showAlert } = useAlert();
  const { running, choosePaper, send, saveVerified } = usePaperSaving(profile);
  const [step, setStep] = useState<UploadStep | null>(null);
  const askConsent = (typeId: DocumentTypeId, mode: Mode) => setStep({ kind: 'consent', typeId, mode });

  async function sendFile(typeId: DocumentTypeId, mode: Mode) {
    const paper = await choosePaper();
    if (!paper) return;
    if (AUTO_EXPIRY[typeId]) {
      const dates = { expiryDate: autoExpiryDate(typeId), issueDate: null, documentNumber: null };
      await send(typeId, paper, { ...dates, autoExpiry: true });
      return;
    }
    const asked = { kind: 'dates', typeId, paper } as const;
    setStep(asked);
    const read = isTypedByHand(typeId, mode) ? undefined : await readPaperDates(paper, typeId);
    const official = typeId === 'seaman_book' && profile.gemiadamiData?.walletInfo?.dateOfExpiry;
    const isOther = mode === 'normal' && official && read?.expiryDate && read.expiryDate !== official;
    setStep((now) =>
      // Cancelled meanwhile, it stays so.
      now === asked ? { ...asked, read: read ?? {}, ...(isOther && { officialDate: official }) } : now,
    );
  }

  async function saveDates(dates: PaperDates) {
    if (step?.kind !== 'dates') return;
    const isStored = await send(step.typeId, step.paper, { ...dates, reviewDocId: null });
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

  async function handleScanResult(result: ScanResult) {
    if (step?.kind !== 'scanner') return; // a second press while the scanner moves out
    const { typeId } = step;
    setStep(null);
    const verdict = judgeScan(typeId, result, profile);
    if ('source' in verdict) return saveVerified(typeId, result);
    await showAlert(SCAN_FAULTS[typeId][verdict.fault]);
    if (verdict.fault === 'nothing read') askConsent(typeId, 'direct');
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
