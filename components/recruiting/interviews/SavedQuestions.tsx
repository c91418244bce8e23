/*
 * Lists the stored question sets and hands the questions of the pressed one to onChoose. Sets
 * whose position equals the applicant's rank are moved to the top, tinted and given a badge.
 */
import { ChevronRight } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import type { InterviewTemplate } from '@/services/interviewTemplates/interviewTemplate';

type SavedQuestionsProps = {
  templates: readonly InterviewTemplate[];
  /** The applicant's: sets made for it come first. */
  rank: string;
  /**
   * Gets at least one entry: a set without questions is passed on as a single blank one, so the
   * receiver has a row to show.
   */
  onChoose: (questions: string[]) => void;
};

/** The company's own sets, one of which is taken over to be edited. */
export function SavedQuestions({ templates, rank, onChoose }: SavedQuestionsProps) {
  // An empty rank fits nothing, so a set with an empty position is not marked as suitable by
  // accident.
  const fits = ({ position }: InterviewTemplate) => Boolean(rank) && position === rank;
  // Sorts a copy, since sort works in place and the array belongs to the caller. If only a fits, 0
  // - 1 is negative and a goes first; equals give 0 and keep their order.
  const ordered = [...templates].sort((a, b) => Number(fits(b)) - Number(fits(a)));
  return (
    <ul className="divide-y divide-line overflow-hidden rounded-xl border border-line">
      {ordered.map((template) => (
        <li key={template.id}>
          <Pressable
            onClick={() => onChoose(template.questions?.length ? template.questions : [''])}
            className={`flex min-h-14 w-full items-center gap-3 px-4 py-2 text-left outline-offset-[-2px] ${fits(template) ? 'bg-accent-soft' : 'hover:bg-surface-hover'}`}
          >
            <span className="min-w-0 flex-1">
              <span className="block truncate font-semibold text-sm">{tx(template.position)}</span>
              <span className="font-normal text-ink-sub text-section">
                {tx('{questionsSayisi} soru', { questionsSayisi: template.questions?.length ?? 0 })}
              </span>
            </span>
            {fits(template) && <Badge tone="ok">{tx('UYUMLU')}</Badge>}
            <ChevronRight aria-hidden className="size-4 shrink-0 text-ink-muted" />
          </Pressable>
        </li>
      ))}
    </ul>
  );
}
