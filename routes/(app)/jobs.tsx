import { ComingSoon } from '@/components/core/ComingSoon';
import { JOBS_HEAD } from '@/components/jobs/feed/jobsHead';
import { useHead } from '@/router';

export default function Jobs() {
  useHead({ title: JOBS_HEAD.title, level: 2 });
  return <ComingSoon title="İş İlanları" feedback="seafarer-jobs" />;
}
