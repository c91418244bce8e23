import { listSource } from '@/services/backend/useLive';
import type { StaffMember } from './staffMember';

export const staffSource = listSource<StaffMember>(async () => (await import('./staffStore')).watchStaff);
