/*
 * Turns the current step of usePaperUpload into the dialog that belongs to it and wires its
 * buttons back to the hook. There is a single step, so at most one dialog is open. It holds no
 * upload state of its own: each answer goes to the hook, whose next step decides what is shown.
 */
import { useLastGiven } from '@/components/core/useLastGiven';
import { DocumentScannerModal } from '@/components/documents/scanner/DocumentScannerModal';
import { DOCUMENT_TITLES } from '@/utils/documents/documentTypes';
import { DocumentConsentModal } from './DocumentConsentModal';
import { DocumentDatesModal } from './DocumentDatesModal';
import { RegistryPromptModal } from './RegistryPromptModal';
import { isTypedByHand, type usePaperUpload } from './usePaperUpload';

/** What an upload asks on its way. */
export function UploadDialogs({ upload }: { upload: ReturnType<typeof usePaperUpload> }) {
  const { step, close } = upload;
  // Keeps the last consent step after the upload has moved on, so the closing dialog still has its
  // texts. Whether it is open is a comparison by identity: step === consent fails as soon as
  // another step is set.
  const consent = useLastGiven(step?.kind === 'consent' ? step : null);
  // The kept typeId also picks the scanner's mode: a photo for a passport, a QR code for a
  // criminal record.
  const scanner = useLastGiven(step?.kind === 'scanner' ? step : null);
  // The finished reading arrives as a new step object of the same kind, so this follows it and the
  // dialog stays open.
  const dates = useLastGiven(step?.kind === 'dates' ? step : null);
  return (
    <>
      {consent && (
        <DocumentConsentModal
          open={step === consent}
          typeId={consent.typeId}
          isTypedByHand={isTypedByHand(consent.typeId, consent.mode)}
          onConfirm={upload.startUpload}
          onClose={close}
        />
      )}
      <RegistryPromptModal
        open={step?.kind === 'registry'}
        onDecline={() => step && upload.openDirect(step.typeId)}
        onClose={close}
      />
      {scanner && (
        <DocumentScannerModal
          visible={step === scanner}
          mode={scanner.typeId === 'passport' ? 'photo' : 'qr'}
          docTypeTitle={DOCUMENT_TITLES[scanner.typeId]}
          onSuccess={upload.handleScanResult}
          onCancel={close}
          onGalleryUpload={() => upload.openDirect(scanner.typeId)}
        />
      )}
      {dates && (
        <DocumentDatesModal
          open={step === dates}
          typeId={dates.typeId}
          read={dates.read}
          officialDate={dates.officialDate}
          isSaving={upload.isSaving}
          onSave={upload.saveDates}
          onClose={close}
        />
      )}
    </>
  );
}
