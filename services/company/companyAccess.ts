import { txk } from '@/i18n/tx';
import { type AccountDocument, companyIdOf } from '@/services/account/accountDocument';

/** What a company can open or close to each of its staff: a key of `permissions`, and its name. */
export const COMPANY_MODULES = {
  fleet: txk('Filo Yönetimi'),
  crew: txk('Personel Yönetimi'),
  jobs: txk('İlan Yönetimi'),
  ai: txk('Yapay Zeka Asistanı'),
  profile: txk('Şirket Profili'),
} as const;
export type CompanyModule = keyof typeof COMPANY_MODULES;

/** The company that an account may act for, in one module or in general. None for seafarers. */
export function companyToActFor(uid: string, account: AccountDocument, module?: CompanyModule) {
  const isKeptOut = account.role === 'sub-user' && module && account.permissions?.[module] !== true;
  return isKeptOut ? undefined : companyIdOf({ ...account, uid });
}

export const companyLogoOf = ({ photoURL, logo, logoURL }: AccountDocument) =>
  String(photoURL || logo || logoURL || '');
