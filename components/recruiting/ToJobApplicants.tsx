import { Redirect, useParams } from '@/router';

/** Links to a post's applicants lead to the company's posts, where their window opens. */
export function ToJobApplicants() {
  const { id } = useParams();
  return <Redirect href={`/(company)/company-jobs${id ? `?jobId=${encodeURIComponent(id)}` : ''}`} />;
}
