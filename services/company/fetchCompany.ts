import type { AccountDocument } from '@/services/account/accountDocument';
import { companyLogoOf } from '@/services/account/accountDocument';
import { readOpenDocument } from '@/services/backend/readOpenDocument';
import { codeOf } from '@/utils/errorFields';
import { setCachedLogo } from './logoCache';

/** What everybody sees of a company; each text is empty when there is none. */
export type PublicCompany = { name: string; logo: string; description: string };

/** Companies write their accounts themselves: what is no text would break other people's pages. */
const asText = (value: unknown) => (typeof value === 'string' ? value : '');
const publicPartOf = (account: AccountDocument): PublicCompany => ({
  name: asText(account.companyName),
  logo: asText(companyLogoOf(account)),
  description: asText(account.description),
});

async function readCompany(companyUid: string): Promise<PublicCompany | undefined> {
  let account: AccountDocument | null = null;
  try {
    account = await readOpenDocument<AccountDocument>(`users/${companyUid}`);
  } catch (error) {
    // A refusal is an answer: there is no such company any more. Its cards need not ask again.
    if (codeOf(error) !== 'permission-denied') throw error;
  }
  const company = account ? publicPartOf(account) : undefined;
  setCachedLogo(companyUid, company?.logo);
  return company;
}

const underWay = new Map<string, ReturnType<typeof readCompany>>();

/**
 * Its logo goes into the cache. One by one: the access rules open the accounts of companies alone, and can tell a role
 * only where a single account is asked for. All cards of a company ask at the same moment.
 */
export function fetchCompany(companyUid: string): Promise<PublicCompany | undefined> {
  const answer = underWay.get(companyUid) ?? readCompany(companyUid);
  underWay.set(companyUid, answer);
  const end = () => underWay.delete(companyUid);
  answer.then(end, end);
  return answer;
}
