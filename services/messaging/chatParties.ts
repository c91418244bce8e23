/** `chatParties/{applicationId}` in the realtime tree: who may enter the application's chat. Kept by the backend. */
export type ChatParties = { companyUid: string; candidateUid: string };
