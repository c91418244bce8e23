import { txk } from '@/i18n/tx';
import { type AccountDocument, companyIdOf } from '@/services/account/accountDocument';
import type { CompanyModule } from './accountFields';

export const COMPANY_MODULES = {
  fleet: txk('Filo Yönetimi'),
  crew: txk('Personel Yönetimi'),
  jobs: txk('İlan Yönetimi'),
  ai: txk('Yapay Zeka Asistanı'),
  profile: txk('Şirket Profili'),
} as const satisfies Record<CompanyModule, string>;

/** The company that an account may act for, in one module or in general. None for seafarers. */
export function companyToActFor(uid: string, account: AccountDocument, module?: CompanyModule) {
  const isKeptOut = account.role === 'sub-user' && module && account.permissions?.[module] !== true;
  return isKeptOut ? undefined : companyIdOf({ ...account, uid });
}
