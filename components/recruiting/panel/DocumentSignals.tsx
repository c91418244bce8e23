/*
 * Sums up the check of an applicant's documents in one card. The applicant is checked once, and
 * that one list feeds the overall badge, the coloured tiles and the closing warning, so the three
 * cannot disagree about the input. Screen width only changes the wording: narrow screens get
 * emoji, wide ones do without.
 */
import { useIsDesktop } from '@/components/core/useBreakpoints';
import type { Tone } from '@/components/ui/theme/tones';
import { tx, txk } from '@/i18n/tx';
import { DetailCard } from './DetailCard';
import {
  type CheckedApplicant,
  type DocumentStatus,
  getCriticalDocuments,
  getOverallDocumentStatus,
  getStatusEmoji,
  getStatusLabel,
  validateCandidateDocuments,
} from './documentCheck';

/**
 * Holds keys marked with txk, not finished words. They go through tx at render time, so a table
 * built once at load still follows the current language.
 */
type Overall = { tone: Tone; wide: string; narrow: string };
/**
 * Expired and missing share this entry, as both call for the same reaction in the badge.
 */
const ATTENTION: Overall = {
  tone: 'danger',
  wide: txk('Dikkat gerekiyor'),
  narrow: txk('🔴 Dikkat Gerekiyor'),
};
/**
 * The Record type asks for an entry for every status, so a new one will not compile until it has
 * its words here and its colours below.
 */
const OVERALL: Record<DocumentStatus, Overall> = {
  valid: { tone: 'ok', wide: txk('Tüm belgeler geçerli'), narrow: txk('🟢 Tüm Belgeler Geçerli') },
  expiring_soon: { tone: 'warn', wide: txk('Yakında doluyor'), narrow: txk('⚠️ Yakında Doluyor') },
  expired: ATTENTION,
  missing: ATTENTION,
};
/**
 * Tiles tell apart what the badge does not: an expired document is red, a missing one is grey.
 */
const GROUNDS: Record<DocumentStatus, string> = {
  valid: 'bg-ok-soft text-ok',
  expiring_soon: 'bg-warn-soft text-warn',
  expired: 'bg-danger-soft text-danger',
  missing: 'bg-surface-hover text-ink-sub',
};

/** Whether the papers that every ship asks for hold, at a glance. */
export function DocumentSignals({ applicant }: { applicant: CheckedApplicant }) {
  const isWide = useIsDesktop();
  const checks = validateCandidateDocuments(applicant);
  const overall = OVERALL[getOverallDocumentStatus(checks)];
  // The warning joins the labels of these with commas, so two of them read as "A, B" before the
  // sentence. With none, the paragraph is left out.
  const critical = getCriticalDocuments(checks);
  return (
    <DetailCard
      title={isWide ? tx('Belge Sinyal Doğrulama') : tx('📋 Belge Sinyal Doğrulama')}
      badge={tx(isWide ? overall.wide : overall.narrow)}
      tone={overall.tone}
    >
      <ul className="grid cramped:grid-cols-1 grid-cols-2 gap-2 @min-[700px]:grid-cols-4">
        {checks.map(({ name, label, status, daysLeft }) => (
          <li key={name} className={`rounded-xl px-3 py-2 ${GROUNDS[status]}`}>
            <span className="block font-semibold text-[13px]/4.5 text-ink">{label}</span>
            <span className="font-semibold text-caption tabular-nums">
              {!isWide && `${getStatusEmoji(status)} `}
              {getStatusLabel(status, daysLeft)}
            </span>
          </li>
        ))}
      </ul>
      {critical.length > 0 && (
        <p className="mt-3 font-medium text-danger text-row">
          {tx('{v1} — İşe alım öncesinde yenilenmesi gerekiyor.', {
            v1: critical.map(({ label }) => label).join(', '),
          })}
        </p>
      )}
    </DetailCard>
  );
}
