import type { LiveSource } from '@/services/liveData/useLive';
import type { Staff } from './staffMember';

export const staffSource: LiveSource<Staff> = {
  start: (companyUid) => ({ members: [], loading: companyUid !== null, failed: false }),
  load: async () => (await import('./staffStore')).watchStaff,
  failed: { loading: false, failed: true },
};
