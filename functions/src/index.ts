// What the backend runs: every export is one function.
export { cleanUpContactMessages } from './cleanUpContactMessages';
export { closeExpiredJobs } from './closeExpiredJobs';
export { countApplications } from './countApplications';
export { keldoCvCikar } from './keldoCvCikar';
export { lapseInterviewRequests } from './lapseInterviewRequests';
export { listCompanyOfJob, renameListedCompany } from './listActiveCompanies';
export { markApplicationsOfJob } from './markApplicationsOfJob';
export { openSupportChat } from './openSupportChat';
export { parseDocumentExpiry } from './parseDocumentExpiry';
export { pushNotification } from './pushNotification';
export { releaseCommitment } from './releaseCommitment';
export { sendPasswordReset } from './sendPasswordReset';
export { sendVerificationEmail } from './sendVerificationEmail';
export { updateSignInRecord } from './updateSignInRecord';
export { verifyGemiadami } from './verifyGemiadami';
