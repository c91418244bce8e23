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

const HOMES: Record<CompanyModule, string> = {
  ai: '/(company)',
  fleet: '/(company)/fleet',
  crew: '/(company)/crew',
  jobs: '/(company)/company-jobs',
  profile: '/(company)/company-profile',
};

/** The company's dashboard, or for staff who may not see it the first screen that they may. */
export function companyHomeFor({ role, permissions }: Pick<AccountDocument, 'role' | 'permissions'>) {
  if (role !== 'sub-user') return HOMES.ai;
  const open = (Object.keys(HOMES) as CompanyModule[]).find((module) => permissions?.[module] === true);
  return open ? HOMES[open] : '/(company)/company-chats';
}
