/*
 * Shows one question set as a card: its position, the number of questions, a short preview and
 * buttons to edit or delete. It holds no data of its own and asks nothing before deleting; both
 * presses go straight to the caller.
 */
import { Pencil, Trash2 } from 'lucide-react';
import { useId } from 'react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { tx } from '@/i18n/tx';
import type { InterviewTemplate } from '@/services/interviewTemplates/interviewTemplate';

/**
 * onDelete fires on the first press, so any confirmation is up to the caller.
 */
type TemplateCardProps = { template: InterviewTemplate; onEdit: () => void; onDelete: () => void };

/**
 * With 5 questions the first 2 are shown and the line below says +3; with 2 or fewer that line is
 * left out.
 */
const SHOWN = 2;

export function TemplateCard({ template, onEdit, onDelete }: TemplateCardProps) {
  // Ties both buttons to this card's heading. Their texts are the same on every card, so a screen
  // reader needs the position to tell them apart, and useId keeps the ids distinct.
  const titleId = useId();
  // The list may be missing from a set; the default then gives a count of 0 and an empty preview.
  const { position, questions = [] } = template;
  return (
    <Card as="article" size="sm" className="flex flex-col gap-4">
      <header className="flex items-center gap-3">
        <span
          aria-hidden
          className="grid size-11 shrink-0 place-items-center rounded-xl bg-surface-hover text-h4"
        >
          🎯
        </span>
        <div className="min-w-0">
          <h3 id={titleId} className="wrap-break-word line-clamp-2 font-bold text-body">
            {tx(position)}
          </h3>
          <p className="font-normal text-ink-sub text-section">{tx('{v1} soru', { v1: questions.length })}</p>
        </div>
      </header>
      <div className="flex-1 space-y-1 font-normal text-ink-sub text-section">
        {questions.slice(0, SHOWN).map((question, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a question has no name but its place
          <p key={index} className="truncate">
            {index + 1}. {question}
          </p>
        ))}
        {questions.length > SHOWN && (
          <p className="font-medium text-ink">{tx('+{v1} soru daha...', { v1: questions.length - SHOWN })}</p>
        )}
      </div>
      <footer className="flex gap-2">
        <Button
          size="sm"
          tone="plain"
          icon={Pencil}
          className="flex-1"
          aria-describedby={titleId}
          onClick={onEdit}
        >
          {tx('Düzenle')}
        </Button>
        <Button size="sm" tone="danger" icon={Trash2} aria-describedby={titleId} onClick={onDelete}>
          {tx('Sil')}
        </Button>
      </footer>
    </Card>
  );
}
