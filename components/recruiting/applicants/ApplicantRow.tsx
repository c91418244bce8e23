/*
 * Draws an applicant as a compact row that can be marked as selected. It shows much the same facts
 * as ApplicantCard, but cuts long names and CV lines short and reduces unread messages to a dot.
 * Status, papers, availability and score each go to a small piece of their own, and those without
 * anything to say take no room.
 */
import { FileCheck, Sparkles } from 'lucide-react';
import { useId } from 'react';
import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { PressLayer } from '@/components/ui/PressLayer';
import { tx } from '@/i18n/tx';
import type { Applicant } from '@/services/applications/applicant';
import { cvLine } from '../cvLine';
import { Availability } from './Availability';
import { countPapers } from './countPapers';
import type { SmartScore } from './smartScore';
import { applicantStatusChip } from './statusChips';
import { VerifiedMark } from './VerifiedMark';

/**
 * Shared with ApplicantCard, which makes the two interchangeable in the list. The card does not
 * read `selected`; only the row shows it.
 */
export type ApplicantRowProps = {
  applicant: Applicant;
  selected: boolean;
  /**
   * Absent when there is no score for this applicant; the box is then left out.
   */
  score?: SmartScore;
  onPress: () => void;
};

/** One line of the list beside the details. */
export function ApplicantRow({ applicant, selected, score, onPress }: ApplicantRowProps) {
  const { application, account, name, position } = applicant;
  const nameId = useId();
  // Gives a label that still has to go through `tx`, which happens where the badge is drawn.
  const chip = applicantStatusChip(application.status);
  const cv = cvLine(account);
  // `selected || undefined` removes `aria-current` from the other rows altogether instead of
  // writing "false" on each. The unread dot has no text, so it carries its meaning in a label for
  // screen readers.
  return (
    <div
      className={`relative flex items-start gap-3 rounded-xl border p-3 text-ink transition-colors duration-120 ${selected ? 'border-accent-line bg-accent-soft' : 'border-transparent hover:bg-surface-hover'}`}
    >
      <PressLayer onClick={onPress} aria-labelledby={nameId} aria-current={selected || undefined} />
      <Avatar name={name} photoURL={account.photoURL} size={38} quiet />
      <div className="min-w-0 flex-1">
        <div className="flex items-start gap-2">
          <div className="min-w-0 flex-1">
            <div className="flex items-center gap-1.5">
              <b id={nameId} className="truncate font-semibold text-sm">
                {name || tx('İsimsiz')}
              </b>
              <VerifiedMark account={account} className="size-[15px]" />
              {application.unreadCompany && (
                <i
                  role="img"
                  aria-label={tx('Yeni Mesaj')}
                  className="size-2 shrink-0 rounded-full bg-danger"
                />
              )}
            </div>
            <div className="truncate text-[12.5px]/[18px] text-ink-sub">
              {tx(position)}
              {account.location && <span>{`\u00a0 · \u00a0${account.location}`}</span>}
            </div>
          </div>
          {score && <ScoreBox {...score} />}
        </div>
        <div className="mt-2 flex flex-wrap items-center gap-x-2.5 gap-y-1 text-caption text-ink-sub">
          <Badge tag tone={chip.tone} className="min-h-5.5! px-1.5! text-[11.5px]!">
            {tx(chip.label)}
          </Badge>
          <Papers account={account} />
          <Availability account={account} ready={tx('Hazır')} aboard={tx('Gemide')} />
        </div>
        {cv && (
          <p className="mt-1.5 flex items-center gap-1 font-normal text-caption text-violet-700 dark:text-violet-300">
            <Sparkles aria-hidden className="size-3.5 shrink-0" />
            <span className="truncate">{cv}</span>
          </p>
        )}
      </div>
    </div>
  );
}

/**
 * 80 and more is "ok", 60 to 79 is "warn", and anything lower keeps the quiet text colour: 72
 * fails the first test and passes the second. Unlike the card's scale, this one has no step at 100
 * and no danger tone.
 */
const toneOf = (score: number) => (score >= 80 ? 'text-ok' : score >= 60 ? 'text-warn' : 'text-ink-sub');

/**
 * The score stands above its grade. The minimum width and the figures of equal width keep boxes
 * with one and two digits alike.
 */
const ScoreBox = ({ score, grade }: SmartScore) => (
  <span className="grid min-w-[38px] shrink-0 justify-items-center rounded-lg border border-chip-line bg-chip px-1.5 py-1">
    <b className={`font-bold text-[15px]/[18px] tabular-nums ${toneOf(score)}`}>{score}</b>
    <span className="font-semibold text-[10px]/3 text-ink-sub">{grade}</span>
  </span>
);

/**
 * With 5 papers of which 2 are verified it reads "2/5 doğrulandı" beside a green icon. If none is
 * verified it reads "5 belge" and the icon is muted; with no papers at all nothing is drawn, not
 * even the icon.
 */
function Papers({ account }: Pick<Applicant, 'account'>) {
  const { total, verified } = countPapers(account);
  if (!total) return null;
  return (
    <span className="flex shrink-0 items-center gap-1">
      <FileCheck aria-hidden className={`size-3.5 ${verified ? 'text-ok' : 'text-ink-muted'}`} />
      {verified
        ? tx('{docVerified}/{docTotal} doğrulandı', { docVerified: verified, docTotal: total })
        : tx('{docTotal} belge', { docTotal: total })}
    </span>
  );
}
