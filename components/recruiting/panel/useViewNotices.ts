import { useAuthData } from '@/components/core/useAuth';
import type { Application } from '@/services/applications/application';
import { noteDocumentView, noteProfileView } from '@/services/applications/companyViews';
import type { JobPost } from '@/services/jobs/jobPost';

/** Tells applicants of a post what the company has looked at. Without a title the seafarer could not place it. */
export function useViewNotices({ title: jobTitle }: JobPost) {
  const { userData } = useAuthData();
  const companyName = userData?.companyName || undefined;
  return {
    /** Right after somebody has chosen an applicant. */
    notifyProfileViewed: (application: Application) =>
      jobTitle && noteProfileView({ application, jobTitle, companyName }),
    notifyDocumentViewed: (application: Application, documentName: string) =>
      jobTitle && noteDocumentView({ application, jobTitle, companyName }, documentName),
  };
}
