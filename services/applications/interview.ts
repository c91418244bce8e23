import type { ApplicationStatus } from '@/utils/applications/applicationStatus';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { factsOf } from '@/utils/applications/statusFacts';
import { readTime } from '@/utils/dates/readTime';
import type { Application } from './application';

/** The interview's own road, and its wording where the company reads along. */

/** The company invited the seafarer from its talent pool. */
export const isPoolInvite = ({ source }: Pick<Application, 'source'>) => source === 'pool_invite';

/**
 * Who took up an invitation, with or without a time of their own, has agreed to talk, but nothing is planned yet: the
 * company's plan then settles the interview.
 */
export const isToBeSettled = ({ status, handshakeDetails }: Application) =>
  shouldShowCompanyFinalConfirm(status) && !handshakeDetails;

/** For an interview. A request that lapsed ends nothing; who never took up an invitation has not applied. */
export const mayBeAsked = ({ status = 'pending', ...application }: Application) =>
  status === 'pending' || (status === 'timed_out' && isTakenUp(application));

/** The company's plan of the interview. Older screens stored an empty one, or its only time as plain text. */
export function interviewPlanOf({ handshakeDetails }: Pick<Application, 'handshakeDetails'>) {
  if (!handshakeDetails) return null;
  const dates: unknown[] = [handshakeDetails.dates].flat();
  return { ...handshakeDetails, dates: dates.filter((date) => typeof date === 'string') };
}

const NEXT: Readonly<Record<string, ApplicationStatus | undefined>> = {
  approved: 'interview_requested',
  IN_PROCESS: 'interview_requested',
  pending: 'interview_requested',
  interview_requested: 'candidate_accepted',
  candidate_accepted: 'interview_confirmed',
  reschedule_requested: 'interview_confirmed',
  interview_requested_timeout: 'timed_out',
};
export const canTransition = (from: string, to: string) => NEXT[from] !== undefined && NEXT[from] === to;

type Colours = { bg: string; text: string; border: string };
const GREY: Colours = { bg: '#f8fafc', text: '#64748b', border: '#e2e8f0' };
const RED: Colours = { bg: '#fef2f2', text: '#991b1b', border: '#ef4444' };

const LABELS: Readonly<Record<string, { label: string; colours: Colours } | undefined>> = {
  interview_requested: {
    label: 'Görüşme Talebi',
    colours: { bg: '#f0f9ff', text: '#075985', border: '#0ea5e9' },
  },
  candidate_accepted: {
    label: 'Firma Onayı Bekleniyor',
    colours: { bg: '#fefce8', text: '#854d0e', border: '#f59e0b' },
  },
  interview_confirmed: {
    label: 'Görüşme Onaylandı ✅',
    colours: { bg: '#f0fdf4', text: '#065f46', border: '#10b981' },
  },
  company_cancelled: { label: 'İptal Edildi', colours: RED },
  rejected: { label: 'Reddedildi', colours: RED },
  timed_out: { label: 'Zaman Aşımı', colours: { ...GREY, border: '#cbd5e1' } },
  withdrawn_by_candidate: { label: 'Başvurunuzu Geri Çektiniz', colours: GREY },
};
export const getInterviewStatusLabel = (status: string) => LABELS[status]?.label ?? status;
export const getInterviewStatusColor = (status: string) => LABELS[status]?.colours ?? GREY;

export const shouldShowCompanyFinalConfirm = (status: string | undefined) =>
  factsOf(status).turn === 'company';

export const shouldShowCandidateActions = (status: string | undefined) => status === 'interview_requested';

/** Until the request lapses; negative when it has, or has no deadline. */
export function getRemainingTTLMs({ ttlExpiry }: Pick<Application, 'ttlExpiry'>): number {
  const deadline = readTime(ttlExpiry);
  return deadline === null ? -1 : deadline - Date.now();
}

export function formatRemainingTTL(application: Pick<Application, 'ttlExpiry'>): string {
  const left = getRemainingTTLMs(application);
  if (left <= 0) return 'Süre doldu';
  const seconds = Math.floor(left / 1000);
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  if (hours > 0) return `${hours}s ${minutes}dk`;
  return minutes > 0 ? `${minutes}dk ${seconds % 60}sn` : `${seconds % 60}sn`;
}

export function isApplicationLocked({
  applicationLocked,
  lockUntil,
}: Pick<Application, 'applicationLocked' | 'lockUntil'>): boolean {
  const until = readTime(lockUntil);
  return Boolean(applicationLocked) && until !== null && until > Date.now();
}

/** Local time of a proposed slot, "DD.MM.YYYY HH:mm". */
export function parseHandshakeDateString(text: string | null | undefined): Date | null {
  const [date = '', time] = (text ?? '').trim().split(' ');
  const [day, month, year] = date.split('.').map((part) => Number(part || Number.NaN));
  const [hour = 0, minute = 0] = (time ?? '').split(':').map(Number);
  const slot = new Date(year ?? Number.NaN, (month ?? Number.NaN) - 1, day, hour, minute);
  return Number.isNaN(slot.getTime()) ? null : slot;
}
