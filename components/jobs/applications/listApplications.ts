import type { Application } from '@/services/applications/application';

const secondsOf = ({ appliedAt, requestedAt }: Application) =>
  appliedAt?.seconds || requestedAt?.seconds || 0;

/** Newest first; within one second the order stays. Missing names get theirs. */
export const listApplications = (applications: readonly Application[]): Application[] =>
  applications
    .map((application) => ({
      ...application,
      jobTitle: application.jobTitle || 'Bilinmeyen İlan',
      companyName: application.companyName || 'Şirket',
      companyUid: application.companyUid || '',
    }))
    .sort((a, b) => secondsOf(b) - secondsOf(a));
