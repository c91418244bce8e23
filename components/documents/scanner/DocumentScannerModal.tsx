/*
 * Loads the scanner's code on demand, through a dynamic import, and renders it for as long as
 * `useOverlay` says so.
 */
import { onDemand } from '@/components/ui/onDemand';
import { type OverlayProps, useOverlay } from '@/components/ui/overlays/useOverlay';
import type { ScannerProps } from './ScannerWindow';

type DocumentScannerModalProps = Omit<ScannerProps, keyof OverlayProps> & {
  visible: boolean;
  onCancel: () => void;
};

const ScannerWindow = onDemand<ScannerProps>(() => import('./ScannerWindow'));

/** Reads a paper that is held before the camera. It stores nothing. */
export function DocumentScannerModal({ visible, onCancel, ...rest }: DocumentScannerModalProps) {
  // Translates this component's `visible` and `onCancel` into the names that overlays share.
  const overlay = { open: visible, onClose: onCancel };
  return useOverlay(overlay) && <ScannerWindow {...overlay} {...rest} />;
}
