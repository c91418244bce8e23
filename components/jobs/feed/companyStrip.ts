import { getCachedLogo } from '@/services/company/logoCache';
import type { ActiveCompany } from '@/services/jobs/activeCompanies';
import type { JobPost } from '@/services/jobs/jobPost';
import { companyNameOf } from '@/utils/jobs/postFacts';

const ORDER = new Intl.Collator('tr', { sensitivity: 'base' });

/** The companies of the loaded posts, for when the list of all active ones is not to be had. */
export function companiesOf(jobs: readonly JobPost[]): ActiveCompany[] {
  const companies = new Map<string, ActiveCompany>();
  for (const job of jobs) {
    const uid = job.companyUid;
    if (!uid || companies.has(uid)) continue;
    companies.set(uid, {
      uid,
      name: companyNameOf(job) || uid,
      logo: getCachedLogo(uid) || job.logo || undefined,
    });
  }
  return [...companies.values()].sort((a, b) => ORDER.compare(a.name, b.name));
}
