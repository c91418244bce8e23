import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { tx } from '@/i18n/tx';
import { useWish } from '@/router';
import type { StaffAssistant } from './useStaffAssistant';

/** Another screen has the applicants of a post compared: `/(company)?analyzeJobId=…`. */
export function useWantedAnalysis({ isWaiting, analyzeJobApplicants }: StaffAssistant) {
  const { jobs } = useCompanyJobs();
  useWish(
    ['analyzeJobId'],
    ({ analyzeJobId }) => {
      const job = jobs.find(({ id }) => id === analyzeJobId);
      const name = tx(job?.position || job?.title || 'İlan');
      const ship = job?.vesselName || job?.vessel;
      const title = ship ? `${name} — ${ship}` : name;
      analyzeJobApplicants(analyzeJobId!, tx('"{title}" ilanı için adayları değerlendir.', { title }));
    },
    jobs.length > 0 && !isWaiting,
  );
}
