import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import type { Application } from '@/services/applications/application';
import { noteDocumentView, noteProfileView } from '@/services/applications/companyViews';

/** Tells applicants what the company has looked at. Without the post's title they could not place it. */
export function useViewNotices() {
  const { companyName } = useCompanyIdentity();
  return {
    /** Right after somebody has chosen an applicant. */
    notifyProfileViewed: (application: Application) => application.jobTitle && noteProfileView(application),
    notifyDocumentViewed: (application: Application, documentName: string) =>
      application.jobTitle && noteDocumentView({ application, companyName }, documentName),
  };
}
