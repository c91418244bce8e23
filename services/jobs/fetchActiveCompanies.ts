import { readOpenDocument } from '@/services/backend/readOpenDocument';
import { setCachedLogo } from '@/services/company/logoCache';
import type { ActiveCompanies, ActiveCompany } from './activeCompanies';

const BY_NAME = new Intl.Collator('tr');

/** The companies that have published posts, kept by the backend. */
export async function fetchActiveCompanies(): Promise<ActiveCompany[]> {
  const listed = (await readOpenDocument<Partial<ActiveCompanies>>('metadata/active_companies'))?.companies;
  if (!Array.isArray(listed)) return [];
  const companies = listed.map(({ uid, name, logo }: Partial<ActiveCompany>) => ({
    uid: uid ?? '',
    name: name || 'Şirket',
    logo: logo || undefined,
  }));
  for (const { uid, logo } of companies) if (logo) setCachedLogo(uid, logo);
  return companies.sort((a, b) => BY_NAME.compare(a.name, b.name));
}
