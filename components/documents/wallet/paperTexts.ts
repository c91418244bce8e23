/*
 * Turns a WalletCard into the words on it: the lines under the title, the notes, the verdict of a
 * check and the validity at the foot. The functions keep no state and test their cases in order,
 * so the first match decides and moving one changes the text.
 */
import type { Tone } from '@/components/ui/theme/tones';
import { AUTO_EXPIRY_LABELS } from '@/utils/documents/autoExpiryDate';
import type { DOCUMENT_TYPES } from '@/utils/documents/documentTypes';
import { runningOutText } from '@/utils/documents/runningOutText';
import type { WalletCard } from '@/utils/documents/walletCard';

type PaperType = (typeof DOCUMENT_TYPES)[number];

/** Under the title. */
export function linesOf(
  { id, desc }: PaperType,
  { entry, isRegistryBacked, shownDate }: WalletCard,
): string[] {
  const until = shownDate ? [`Son Tarih: ${shownDate}`] : [];
  // Tested before the registry, so a company's entry still asks for the seafarer's own upload when
  // the registry backs the paper too.
  if (entry?.source === 'company')
    return ['Şirket Tarafından Eklendi', ...until, 'Belgenizi yükleyerek onaylayın'];
  if (isRegistryBacked) return [`Gemiadamı Sistemi • Son Tarih: ${shownDate}`];
  if (entry) {
    if (shownDate) return until;
    // Reached only without a date: an automatic expiry then reads as unlimited, and other papers
    // show their upload day instead.
    return [entry.autoExpiry ? 'Süresiz Geçerli' : `Yüklendi: ${entry.date ?? ''}`];
  }
  return [AUTO_EXPIRY_LABELS[id] ?? desc];
}

/** What the card adds where no file of the seafarer's own counts. */
export function notesOf(
  { id, title }: PaperType,
  { entry, isRegistryBacked, registryDate }: WalletCard,
): string[] {
  if (isRegistryBacked)
    return [
      entry ? `Gemiadamı sisteminde geçerli tarih: ${registryDate}` : 'Gemiadamı sisteminden doğrulanmış',
    ];
  if (entry) return [];
  const rule = AUTO_EXPIRY_LABELS[id];
  return [`${title} henüz yüklenmedi`, ...(rule ? [`${rule} — tarih girmenize gerek yok`] : [])];
}

/** What became of a paper that its owner has to send again. */
export const CAME_BACK = { rejected: 'Reddedildi', revision: 'Revizyon Gerekli' } as const;

const SOURCES = { 'qr+tc': 'QR+TC', 'qr+name': 'QR', mrz: 'MRZ' };
type Verdict = { text: string; tone: Tone; reason?: string | null };

/** How the check of an uploaded paper went. */
export function verdictOf({ entry, review }: WalletCard): Verdict | null {
  if (review === 'pending') return { text: 'Onay Bekliyor', tone: 'warn' };
  if (review) return { text: CAME_BACK[review], tone: 'danger', reason: entry?.rejectionNote };
  // An open or failed review has returned by now, so it hides a 'verified' on the same entry.
  if (entry?.verificationStatus !== 'verified') return null;
  const source = entry.verificationSource && SOURCES[entry.verificationSource];
  return { text: source ? `Doğrulandı — ${source}` : 'Doğrulandı', tone: 'ok' };
}

/** At the card's foot. */
export function validityText({ entry, shownDate, status, days }: WalletCard): string {
  // days counts below zero once a paper has expired: -12 gives '12 gün önce'. The status 'expired'
  // must therefore come with days set.
  if (status === 'expired') return `Süresi doldu (${-days!} gün önce)`;
  if (entry?.autoExpiry && !shownDate) return 'Süresiz Geçerli';
  return runningOutText(status, days) ?? `Geçerlilik: ${shownDate ?? 'Süresiz'}`;
}
