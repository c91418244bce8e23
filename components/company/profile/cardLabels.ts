/*
 * Names the card's text fields once for the form and the AI results; `satisfies` checks the keys
 * against `CompanyCard` yet keeps the exact set, which `CompanyForm` uses as its type.
 */
import { txk } from '@/i18n/tx';
import type { CompanyCard } from '@/services/company/profile/companyCard';

export const CARD_LABELS = {
  companyName: txk('Şirket Adı'),
  email: txk('E-posta'),
  phone: txk('Telefon'),
  address: txk('Adres'),
  website: txk('Web Sitesi'),
  sector: txk('Sektör'),
  foundedYear: txk('Kuruluş Yılı'),
  description: txk('Açıklama'),
} satisfies Partial<Record<keyof CompanyCard, string>>;
