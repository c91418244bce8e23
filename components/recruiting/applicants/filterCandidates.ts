import type { Applicant } from '@/services/applications/applicant';
import { normalizeSearch } from '@/utils/text/normalizeSearch';

export type ApplicantTab = 'all' | 'backups';
type Filter = { activeTab: ApplicantTab; companyBackups: readonly string[]; query: string };

/** Those of the tab whose name or rank holds the query, in their order. */
export function filterCandidates(
  candidates: readonly Applicant[],
  { activeTab, companyBackups, query }: Filter,
): readonly Applicant[] {
  const backups = new Set(companyBackups);
  const wanted = normalizeSearch(query);
  return candidates.filter(
    ({ application, name, position }) =>
      (activeTab === 'all' || backups.has(application.candidateUid!)) &&
      [name, position].some((text) => normalizeSearch(text).includes(wanted)),
  );
}
