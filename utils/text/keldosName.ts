import { txk } from '@/i18n/tx';

/** What people read who choose a name that `isKeldosName`. */
export const KELDOS_NAME = txk('"Keldo" ile başlayan bir ad kullanılamaz.');
