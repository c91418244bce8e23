import type { AccountDocument } from '@/services/account/accountDocument';
import type { CompanyModule } from './accountFields';

/** The tabs of the company's area from left to right, by route. */
const COMPANY_TABS = {
  index: 'ai',
  fleet: 'fleet',
  crew: 'crew',
  'company-jobs': 'jobs',
  'company-profile': 'profile',
} as const satisfies Record<string, CompanyModule>;
export type CompanyTab = keyof typeof COMPANY_TABS;

const UNTIL_CHOSEN: Partial<Record<CompanyModule, boolean>> = { fleet: true, crew: true, jobs: true };

/** Staff see the tabs that their company opened to them, everybody else sees all. */
export function companyTabsFor({
  role,
  permissions = UNTIL_CHOSEN,
}: Pick<AccountDocument, 'role' | 'permissions'>) {
  const tabs = Object.keys(COMPANY_TABS) as CompanyTab[];
  return role === 'sub-user' ? tabs.filter((tab) => permissions[COMPANY_TABS[tab]] === true) : tabs;
}

/** One tab alone leads nowhere: staff who have no more see no bar on phones, and go back by arrows. */
export const hasTabBar = (account: Parameters<typeof companyTabsFor>[0]) =>
  companyTabsFor(account).length > 1;
