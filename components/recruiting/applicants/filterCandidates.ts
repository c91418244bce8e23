import type { Applicant } from '@/services/applications/applicant';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { storedAndShown } from '@/utils/text/storedAndShown';

export type ApplicantTab = 'all' | 'backups';
type Filter = { activeTab: ApplicantTab; companyBackups: readonly string[]; query: string };

/** Those of the tab whom the query names by name or rank, in their order. */
export function filterCandidates(
  candidates: readonly Applicant[],
  { activeTab, companyBackups, query }: Filter,
): readonly Applicant[] {
  const backups = new Set(companyBackups);
  return candidates.filter(
    ({ application, name, position }) =>
      (activeTab === 'all' || backups.has(application.candidateUid!)) &&
      matchesSearch([name, storedAndShown(position)], query),
  );
}
