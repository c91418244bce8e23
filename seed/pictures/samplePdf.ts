import { foldTurkish } from '@/utils/text/foldTurkish';
import { writePdf } from './writePdf';

/** A page that says what it is; it stands for the papers of the demo seafarers. */
export function samplePdf(title: string): string {
  const plain = foldTurkish(title)
    .replace(/[^a-z ]/g, '')
    .toUpperCase(); // the font has no Turkish letters
  return writePdf(`BT /F1 24 Tf 72 720 Td (${plain}) Tj /F1 14 Tf 0 -30 Td (ORNEK BELGE - KELDO) Tj ET`);
}
