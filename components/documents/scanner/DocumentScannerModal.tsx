import { onDemand } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import type { ScanResult } from '@/utils/documents/scanResult';
import type { ScannerProps } from './ScannerWindow';

export type DocumentScannerModalProps = {
  visible: boolean;
  /** "qr" reads the code of a criminal record, "photo" a passport. */
  mode: ScanResult['mode'];
  docTypeTitle: string;
  /** What was read and confirmed; after a reading that failed it holds nothing but the mode. */
  onSuccess: (result: ScanResult) => void;
  onCancel: () => void;
  /** A file is uploaded instead. */
  onGalleryUpload: () => void;
};

const ScannerWindow = onDemand<ScannerProps>(() => import('./ScannerWindow'));

/** Reads a paper that is held before the camera. It stores nothing. */
export function DocumentScannerModal({ visible, onCancel, ...rest }: DocumentScannerModalProps) {
  const overlay = { open: visible, onClose: onCancel };
  return useOverlay(overlay) && <ScannerWindow {...overlay} {...rest} />;
}
