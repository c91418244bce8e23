import { expect, test } from 'vitest';
import type { AccountDocument } from '@/services/account/accountDocument';
import { type CompanyTab, companyTabsFor } from './companyTabs';

const ALL: CompanyTab[] = ['index', 'fleet', 'crew', 'company-jobs', 'company-profile'];

test.each<[AccountDocument, CompanyTab[]]>([
  [{ role: 'company', permissions: { fleet: false } }, ALL],
  [{ role: 'sub-user' }, ['fleet', 'crew', 'company-jobs']],
  [{ role: 'sub-user', permissions: { fleet: true } }, ['fleet']],
  [{ role: 'sub-user', permissions: { ai: true, crew: false, profile: true } }, ['index', 'company-profile']],
  [{ role: 'sub-user', permissions: {} }, []],
])('%o has the tabs %o', (account, tabs) => expect(companyTabsFor(account)).toEqual(tabs));
