/*
 * Shows a department's exams under a header button that opens and closes them. The open card, the
 * chosen category and the exam about to start are all held by the caller; the components here draw
 * from props and report clicks. DepartmentCard uses the name and open state itself and passes the
 * rest to ExamsByCategory, which is mounted only while the card is open. There the exams are
 * listed under their categories, with chips to narrow them.
 */
import { ChevronDown, ChevronRight } from 'lucide-react';
import { type CSSProperties, Fragment, useEffect, useRef } from 'react';
import { Card } from '@/components/ui/Card';
import { Chip } from '@/components/ui/Chip';
import { prefersCalm } from '@/components/ui/motion/calm';
import { ScrollRow } from '@/components/ui/ScrollRow';
import { readableOn } from '@/components/ui/theme/readableOn';
import type { ListedExam } from '@/services/exams/listedExam';
import { lookOf } from './departments';
import { ExamRow } from './ExamRow';

/**
 * Stands for no filter, but travels in the same category string as the real names, so no exam
 * category may carry this name.
 */
export const ALL_CATEGORIES = 'Tümü';
/**
 * An empty or absent category falls under 'Diğer Konular', so that each exam has a group.
 * Counting, filtering and headings must all go through this function, or such exams would drop out
 * of one of them.
 */
const categoryOf = ({ category }: ListedExam) => category || 'Diğer Konular';

export type ExamsProps = {
  exams: readonly ListedExam[];
  /** One of them, or all. */
  category: string;
  onCategory: (category: string) => void;
  /** Id of the one that is about to start. */
  busyExam: string | null;
  onStart: (exam: ListedExam) => void;
};
type DepartmentCardProps = ExamsProps & { name: string; isOpen: boolean; onToggle: () => void };

/** The exams of a department; the open one is filled with its colour. */
export function DepartmentCard({ name, isOpen, onToggle, ...list }: DepartmentCardProps) {
  const { icon: Glyph, color } = lookOf(name);
  const completed = list.exams.filter(({ status }) => status === 'completed').length;
  const Arrow = isOpen ? ChevronDown : ChevronRight;
  const header = useRef<HTMLButtonElement>(null);
  // Runs once the opened list is in the page, so its full height counts. A card that starts open
  // scrolls on mount as well; closing scrolls nothing.
  useEffect(() => {
    if (!isOpen) return;
    // Another card above may have closed and taken this one along.
    header.current!.scrollIntoView({ block: 'nearest' });
    const behavior = prefersCalm() ? 'auto' : 'smooth';
    // The jump above brings the header back at once; this second scroll then brings in the list
    // below it. With 'nearest' a card already in full view does not move. closest('li') depends on
    // the Card being rendered as an li.
    header.current!.closest('li')!.scrollIntoView({ block: 'nearest', behavior });
  }, [isOpen]);
  return (
    <Card
      as="li"
      padding="none"
      className="scroll-mt-4 overflow-hidden"
      style={{ '--dept': color, '--on-dept': readableOn(color) } as CSSProperties}
    >
      <h3>
        <button
          ref={header}
          type="button"
          aria-expanded={isOpen}
          onClick={onToggle}
          className={`flex min-h-19 w-full items-center gap-3.5 p-4 text-left transition-colors duration-150 focus-visible:-outline-offset-4 focus-visible:outline-current ${isOpen ? 'rounded-t-card bg-(--dept) text-(--on-dept)' : 'rounded-card bg-[color-mix(in_srgb,var(--dept)_7%,transparent)]'}`}
        >
          <span
            className={`grid size-11 shrink-0 place-items-center rounded-xl ${isOpen ? 'bg-white/20' : 'bg-[color-mix(in_srgb,var(--dept)_16%,var(--card))] text-[color-mix(in_srgb,var(--dept)_72%,var(--ink))]'}`}
          >
            <Glyph aria-hidden className="size-5.5" />
          </span>
          <span className="min-w-0 flex-1">
            <span className="block font-bold text-h4">{name}</span>
            <span
              className={`mt-0.5 block whitespace-pre-wrap font-normal text-[13px]/4.5 ${isOpen ? '' : 'text-ink-sub'}`}
            >
              {`${list.exams.length} konu testi  •  ${completed} tamamlandı`}
            </span>
          </span>
          <Arrow aria-hidden className="size-5 shrink-0" />
        </button>
      </h3>
      {isOpen && <ExamsByCategory {...list} />}
    </Card>
  );
}

/**
 * Chips appear from two categories on, and pressing the chosen one again goes back to
 * ALL_CATEGORIES.
 */
function ExamsByCategory({ exams, category, onCategory, busyExam, onStart }: ExamsProps) {
  // A Set keeps the order of first appearance, so the chips follow the exams: B, B, A gives B, A.
  const categories = [...new Set(exams.map(categoryOf))];
  const countOf = (name: string) => exams.filter((exam) => categoryOf(exam) === name).length;
  const hasChoice = categories.length > 1;
  // With a single category there are no chips to change the filter, so category is ignored and the
  // whole list shows.
  const isWhole = !hasChoice || category === ALL_CATEGORIES;
  const shown = isWhole ? exams : exams.filter((exam) => categoryOf(exam) === category);
  return (
    <div className="p-4 lg:p-5">
      {hasChoice && (
        <div className="mb-2">
          <ScrollRow label="Konular">
            {[ALL_CATEGORIES, ...categories].map((name) => (
              <Chip
                key={name}
                size="sm"
                selected={name === category}
                onClick={() => onCategory(name === category ? ALL_CATEGORIES : name)}
              >
                {name} ({name === ALL_CATEGORIES ? exams.length : countOf(name)})
              </Chip>
            ))}
          </ScrollRow>
        </div>
      )}
      <ul className="@container -mx-2">
        {shown.map((exam, at) => {
          const name = categoryOf(exam);
          // True at the first exam and wherever the category differs from the one before: for A,
          // A, B the headings stand above the first and the third. This expects exams grouped by
          // category, since A, B, A would give A two headings, each with its full count. Testing
          // at === 0 first keeps the lookup from reaching before the list.
          const isNext = at === 0 || name !== categoryOf(shown[at - 1]!);
          return (
            <Fragment key={exam.id}>
              {hasChoice && isWhole && isNext && (
                <li className="mt-4 mb-1 flex items-center justify-between gap-3 px-2 font-bold text-sm">
                  <span className="min-w-0">📌 {name}</span>
                  <span className="shrink-0 font-medium text-caption text-ink-sub">{countOf(name)} test</span>
                </li>
              )}
              <ExamRow exam={exam} busy={exam.id === busyExam} onStart={() => onStart(exam)} />
            </Fragment>
          );
        })}
      </ul>
    </div>
  );
}
