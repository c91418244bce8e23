import { listSource } from '@/services/liveData/useLive';
import type { StaffMember } from './staffMember';

export const staffSource = listSource<StaffMember>(async () => (await import('./staffStore')).watchStaff);
