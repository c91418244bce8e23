import { useEffect, useRef } from 'react';
import { useCompanyJobs } from '@/components/core/CompanyDataProvider';
import { tx } from '@/i18n/tx';
import { useParams, useRouter } from '@/router';
import type { StaffAssistant } from './useStaffAssistant';

/** Another screen has the applicants of a post compared: `/(company)?analyzeJobId=…`. */
export function useWantedAnalysis({ isWaiting, analyzeJobApplicants }: StaffAssistant) {
  const router = useRouter();
  const { jobs } = useCompanyJobs();
  const { analyzeJobId } = useParams();
  const handled = useRef<string>(undefined);
  useEffect(() => {
    if (!analyzeJobId) handled.current = undefined;
    if (!analyzeJobId || jobs.length === 0 || isWaiting || handled.current === analyzeJobId) return;
    handled.current = analyzeJobId;
    const job = jobs.find(({ id }) => id === analyzeJobId);
    const name = tx(job?.position || job?.title || 'İlan');
    const ship = job?.vesselName || job?.vessel;
    const title = ship ? `${name} — ${ship}` : name;
    analyzeJobApplicants(analyzeJobId, tx('"{title}" ilanı için adayları değerlendir.', { title }));
    router.replace('/(company)');
  }, [analyzeJobId, jobs, isWaiting, analyzeJobApplicants, router]);
}
