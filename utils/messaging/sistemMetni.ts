import { tx, txk } from '@/i18n/tx';

const FIXED: ReadonlySet<string> = new Set([
  txk('📷 Fotoğraf'),
  txk('🎵 Ses mesajı'),
  txk('📄 Belge'),
  txk('📍 Konum paylaşıldı'),
  txk('📄 Belge gönderildi'),
  txk('📷 Fotoğraf gönderildi'),
  txk('Güncel Konum'),
  txk('Seçili Konum'),
  txk('Bu mesaj silindi'),
]);
const PROFILE_PAPER = /^Profil Belgesi: (.+)$/s;

/** A stored preview in the reader's language; what people wrote themselves stays as it is. */
export function sistemMetni(text: string | null | undefined): string {
  if (!text) return '';
  if (FIXED.has(text)) return tx(text);
  const name = PROFILE_PAPER.exec(text)?.[1];
  return name ? tx('Profil Belgesi: {name}', { name }) : text;
}
