/*
 * Draws an editable list of questions whose text belongs to the caller: typing, removing and
 * adding each hand a new array to onChange, and no copy is kept here. The one piece of state is
 * the place of the row added last, which gives that row the focus. Blank rows may stand while
 * somebody edits; writtenQuestions drops them when the list is checked or saved.
 */
import { Plus, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Caption } from '@/components/ui/Caption';
import { TextArea } from '@/components/ui/fields/TextArea';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';

/**
 * One array shared by whoever starts from it, so it must not be changed in place. The edits below
 * copy with `with`, `toSpliced` and spread.
 */
export const NO_QUESTIONS = ['', '', ''];

/** What is sent and stored of the list. */
export const writtenQuestions = (questions: readonly string[]) =>
  questions.map((question) => question.trim()).filter(Boolean);

type QuestionListProps = {
  questions: readonly string[];
  onChange: (questions: string[]) => void;
  /** None is added beyond it; a saved set may bring more. */
  most: number;
  /** Of the list as a whole. */
  error?: string;
};

/** Numbered questions, one of them at least. */
export function QuestionList({ questions, onChange, most, error }: QuestionListProps) {
  // Undefined until the add button is pressed, so no row takes the focus on opening. With 3
  // questions a press stores 3, and the fourth row, at place 3, mounts focused.
  const [added, setAdded] = useState<number>();
  return (
    <div className="space-y-3">
      {questions.map((question, at) => {
        const name = tx('Soru {v1}', { v1: at + 1 });
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a question has no name but its place
          <div key={at} className="relative">
            <TextArea
              label={<Caption>{name}</Caption>}
              rows={2}
              autoFocus={at === added}
              placeholder={tx('Soruyu buraya yazın...')}
              value={question}
              onChange={(next) => onChange(questions.with(at, next))}
              error={at === 0 && error}
            />
            {questions.length > 1 && (
              <IconButton
                icon={Trash2}
                size="sm"
                label={`${tx('Kaldır')}: ${name}`}
                className="absolute! -top-2.5 right-0 hover:text-danger"
                onClick={() => onChange(questions.toSpliced(at, 1))}
              />
            )}
          </div>
        );
      })}
      {questions.length < most && (
        <Button
          tone="quiet"
          icon={Plus}
          className="-ml-3 text-accent-ink!"
          onClick={() => {
            setAdded(questions.length);
            onChange([...questions, '']);
          }}
        >
          {tx('Soru Ekle')}
        </Button>
      )}
    </div>
  );
}
