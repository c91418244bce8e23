import { txk } from '@/i18n/tx';

/** Only Keldo's own staff write under this name; the access rules refuse it to everybody else. */
export const isKeldosName = (name: string) => /^[^a-z0-9]*keldo/.test(name.toLowerCase());

export const KELDOS_NAME = txk('"Keldo" ile başlayan bir ad kullanılamaz.');
