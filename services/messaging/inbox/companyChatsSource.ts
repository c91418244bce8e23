import type { Application } from '@/services/applications/application';
import { listSource } from '@/services/backend/useLive';

/** The applications with a chat, the last one written in first, in pages. */
export const companyChatsSource = listSource<Application>(
  async () => (await import('./watchCompanyChats')).watchCompanyChats,
);
