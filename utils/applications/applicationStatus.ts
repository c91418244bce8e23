import { readTime } from '@/utils/dates/readTime';
import { turkishDay } from '@/utils/dates/turkishDay';

export type StatusTone = 'green' | 'blue' | 'yellow' | 'red' | 'slate';
type Meta = { label: string; tone: StatusTone };

/** What the seafarer reads. A new application ("pending") has no entry: `resolveApplicationLabel` looks closer. */
export const APPLICATION_STATUS_META = {
  joined: { label: 'Gemiye Katıldınız', tone: 'green' },
  approved: { label: 'Görüşülüyor', tone: 'blue' },
  IN_PROCESS: { label: 'Görüşülüyor', tone: 'blue' },
  rejected: { label: 'Reddedildi', tone: 'red' },
  rejected_by_candidate: { label: 'Tarafınızca Reddedildi', tone: 'red' },
  interview_requested: { label: 'Görüşme Talebi', tone: 'blue' },
  interview_request: { label: 'Görüşme Talebi', tone: 'blue' },
  candidate_accepted: { label: 'Firma Onayı Bekleniyor', tone: 'yellow' },
  interview_confirmed: { label: 'Görüşme Onaylandı', tone: 'green' },
  reschedule_requested: { label: 'Alternatif Tarih Önerildi', tone: 'yellow' },
  reschedule_accepted: { label: 'Görüşme Zamanı Onaylandı', tone: 'green' },
  async_interview: { label: 'Mülakat Bekliyor', tone: 'yellow' },
  interview_submitted: { label: 'Mülakat Yanıtlandı', tone: 'blue' },
  offer_sent: { label: 'Teklif Aldınız', tone: 'green' },
  timed_out: { label: 'Süresi Doldu', tone: 'slate' },
  company_cancelled: { label: 'İptal Edildi', tone: 'slate' },
  withdrawn_by_candidate: { label: 'Başvurunuzu Geri Çektiniz', tone: 'slate' },
} as const satisfies Record<string, Meta>;
export type ApplicationStatus = 'pending' | 'reviewed' | keyof typeof APPLICATION_STATUS_META;

export const STATUS_TONE_HEX: Record<
  StatusTone,
  { bg: string; text: string; bgDark: string; textDark: string }
> = {
  green: { bg: '#d1fae5', text: '#065f46', bgDark: '#064e3b', textDark: '#6ee7b7' },
  blue: { bg: '#dbeafe', text: '#1d4ed8', bgDark: '#172554', textDark: '#93c5fd' },
  yellow: { bg: '#fef9c3', text: '#854d0e', bgDark: '#78350f', textDark: '#fcd34d' },
  red: { bg: '#fee2e2', text: '#991b1b', bgDark: '#7f1d1d', textDark: '#fca5a5' },
  slate: { bg: '#f1f5f9', text: '#475569', bgDark: '#1e293b', textDark: '#cbd5e1' },
};

export const STATUS_TONE_CLASS: Record<StatusTone, string> = {
  green: 'bg-green-100 text-green-700 dark:bg-green-900/30 dark:text-green-400',
  blue: 'bg-blue-100 text-blue-700 dark:bg-blue-900/30 dark:text-blue-400',
  yellow: 'bg-yellow-100 text-yellow-700 dark:bg-yellow-900/30 dark:text-yellow-400',
  red: 'bg-red-100 text-red-700 dark:bg-red-900/30 dark:text-red-400',
  slate: 'bg-slate-100 text-slate-600 dark:bg-slate-800 dark:text-slate-400',
};

export const CANDIDATE_COPY = {
  viewed: 'Armatör özgeçmişinizi görüntüledi',
  noResponse: 'Firmadan henüz dönüş yok',
  jobClosed: 'İlan yayından kaldırıldı',
  pending: 'Değerlendiriliyor',
  joined: 'Gemiye Katıldınız ⚓',
  reviewed: 'İncelendi',
  forwarded: 'Başvurunuz firmaya iletildi',
} as const;

/** So long may a company stay silent before the seafarer is told. */
export const NO_RESPONSE_DAYS = 14;

/** Short notices that a company pins on an application for the seafarer. */
export const CANDIDATE_STAMPS = {
  vessel_review: { label: 'Gemi için değerlendiriliyor', tone: 'blue' },
  document_check: { label: 'Belgeleriniz inceleniyor', tone: 'blue' },
  next_voyage_hold: { label: 'Sıradaki sefer için tutuluyor', tone: 'yellow' },
} as const satisfies Record<string, Meta>;
export type StampId = keyof typeof CANDIDATE_STAMPS;

/** Those that the company sets by hand; the third follows its backup list. */
export const MANUAL_STAMP_IDS = ['vessel_review', 'document_check'] as const satisfies StampId[];

/** Columns of the company's board and steps of the seafarer's bar. The ids are stored. */
export const PIPELINE_STAGES = [
  { id: 'başvuru', label: 'Başvuru', color: '#64748b', bg: '#f1f5f9', darkBg: '#171717', dot: '#94a3b8' },
  { id: 'incelendi', label: 'İncelendi', color: '#2563eb', bg: '#eff6ff', darkBg: '#172554', dot: '#60a5fa' },
  { id: 'mülakat', label: 'Mülakat', color: '#7c3aed', bg: '#f5f3ff', darkBg: '#2e1065', dot: '#a78bfa' },
  { id: 'teklif', label: 'Teklif', color: '#d97706', bg: '#fffbeb', darkBg: '#451a03', dot: '#fbbf24' },
  { id: 'kabul', label: 'Kabul', color: '#059669', bg: '#ecfdf5', darkBg: '#022c22', dot: '#34d399' },
] as const;
export type PipelineStageId = (typeof PIPELINE_STAGES)[number]['id'];

/** Every other status still stands at the first stage. */
const STAGE_OF_STATUS: { [status in ApplicationStatus]?: PipelineStageId } = {
  joined: 'kabul',
  approved: 'kabul',
  IN_PROCESS: 'kabul',
  interview_submitted: 'kabul',
  offer_sent: 'teklif',
  interview_requested: 'mülakat',
  candidate_accepted: 'mülakat',
  interview_confirmed: 'mülakat',
  reschedule_requested: 'mülakat',
  reschedule_accepted: 'mülakat',
  async_interview: 'mülakat',
  reviewed: 'incelendi',
};

type Stage = { pipelineStage?: PipelineStageId; status?: ApplicationStatus };

/** The column the company has put the application in, or the one that its status stands for. */
export function getEffectiveStage({ pipelineStage, status }: Stage): PipelineStageId {
  const chosen = PIPELINE_STAGES.find(({ id }) => id === pipelineStage);
  return chosen?.id ?? STAGE_OF_STATUS[status || 'pending'] ?? 'başvuru';
}

export const stageIndexOf = (stageId: string) =>
  Math.max(
    0,
    PIPELINE_STAGES.findIndex(({ id }) => id === stageId),
  );

/** Milliseconds of a stored time in whole seconds or better. Texts are no times here. */
export function toMillis(value: unknown): number | null {
  if (typeof value === 'string') return null;
  const isPlain = typeof value === 'object' && value !== null && 'seconds' in value && !('toMillis' in value);
  return readTime(isPlain ? { seconds: value.seconds } : value);
}

/** The date alone, in Turkish time. */
export function formatTrDate(value: unknown): string | null {
  const time = toMillis(value);
  return time === null ? null : turkishDay(time);
}

/** What its label depends on. Times may have any stored form. */
type LabelledApplication = Stage & {
  candidateJoined?: boolean;
  candidateVisibleStamp?: StampId | null;
  jobStatus?: string;
  source?: string;
  appliedAt?: unknown;
  requestedAt?: unknown;
  createdAt?: unknown;
  lastViewedNotifAt?: unknown;
  forwardedAt?: unknown;
};

export type ApplicationLabel = {
  label: string;
  tone: StatusTone;
  /** A second line. */
  secondary: string | null;
  /** Without one there is no stage bar. */
  stageIndex: number | null;
};

const entryOf = <Entry>(table: Record<string, Entry>, key: string | null | undefined) =>
  key && Object.hasOwn(table, key) ? table[key] : undefined;

/** What the seafarer reads about an application. The first rule that applies decides. */
export function resolveApplicationLabel(
  application: LabelledApplication | null | undefined,
  { now = Date.now(), job }: { now?: number; job?: { status?: string } | null } = {},
): ApplicationLabel {
  const stored = application ?? {};
  const isJobClosed =
    job?.status === 'closed' || stored.jobStatus === 'closed' || stored.jobStatus === 'deleted';
  const stageIndex = stageIndexOf(getEffectiveStage(stored)) || null;
  const viewed = formatTrDate(stored.lastViewedNotifAt);
  const forwarded = formatTrDate(stored.forwardedAt);
  const viewedLine = viewed && `${CANDIDATE_COPY.viewed} · ${viewed}`;
  const forwardedLine = forwarded && `${CANDIDATE_COPY.forwarded} · ${forwarded}`;

  if (stored.candidateJoined === true)
    return { label: CANDIDATE_COPY.joined, tone: 'green', secondary: null, stageIndex: 4 };

  const meta = entryOf<Meta>(APPLICATION_STATUS_META, stored.status);
  if (meta) return { ...meta, secondary: isJobClosed ? CANDIDATE_COPY.jobClosed : null, stageIndex };

  const stamp = entryOf<Meta>(CANDIDATE_STAMPS, stored.candidateVisibleStamp);
  if (stamp) return { ...stamp, secondary: null, stageIndex };

  if (stored.pipelineStage === 'incelendi')
    return { label: CANDIDATE_COPY.reviewed, tone: 'blue', secondary: viewedLine, stageIndex };
  if (viewed) return { label: CANDIDATE_COPY.pending, tone: 'yellow', secondary: viewedLine, stageIndex };
  if (isJobClosed)
    return { label: CANDIDATE_COPY.jobClosed, tone: 'slate', secondary: forwardedLine, stageIndex: null };

  const since = toMillis(stored.appliedAt) ?? toMillis(stored.requestedAt) ?? toMillis(stored.createdAt);
  const isSilent = since !== null && now - since >= NO_RESPONSE_DAYS * 86_400_000;
  if (isSilent && stored.source !== 'pool_invite')
    return { label: CANDIDATE_COPY.noResponse, tone: 'slate', secondary: forwardedLine, stageIndex: null };

  if (forwarded) return { label: CANDIDATE_COPY.forwarded, tone: 'blue', secondary: forwarded, stageIndex };
  return { label: CANDIDATE_COPY.pending, tone: 'yellow', secondary: null, stageIndex };
}
