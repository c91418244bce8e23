import { tx, txk } from '@/i18n/tx';

/** Without an address they are words for the assistant. */
export const QUICK_COMMANDS = [
  { label: txk('Yeni İlan Oluştur') },
  { label: txk('Keldo Aday Havuzu'), href: '/(company)/talent-pool' },
  { label: txk('En uygun aday kim?') },
  { label: txk('Kritik personel kimler?') },
  { label: txk('Filo eksiklerini bul') },
  { label: txk('Aktif ilanlarım') },
  { label: txk('Personel listesi yükle') },
  { label: txk('Filo Analitiği'), href: '/(company)/fleet-analytics' },
  { label: txk('Turnuvalar'), href: '/(company)/tournaments' },
] as const satisfies readonly { label: string; href?: string }[];
export type QuickCommand = (typeof QUICK_COMMANDS)[number]['label'];

/** The Turkish words of a quick command that was sent as the page shows it. */
export const inTurkish = (command: string): string =>
  QUICK_COMMANDS.find(({ label }) => tx(label) === command)?.label ?? command;
