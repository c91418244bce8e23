/*
 * Draws the form for a new note: ready-made suggestions, a text field with a character count, and
 * the button that sends. It holds no state of its own; the text and the progress of sending live
 * in the draft that the sheet passes in. A tapped suggestion replaces the whole text, which can
 * then be edited like any other.
 */
import { Check, Send } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { Button } from '@/components/ui/Button';
import { FIELD_CONTROL, FieldBox } from '@/components/ui/fields/FieldBox';
import { tx } from '@/i18n/tx';
import type { FeedbackDraft } from './useFeedbackDraft';

type FeedbackWritingProps = {
  /**
   * Already translated, unlike the suggestions.
   */
  pageLabel: string;
  /**
   * Translation keys; an empty list leaves out the whole section.
   */
  suggestions: readonly string[];
  draft: FeedbackDraft;
};

/**
 * One entry for each state of the draft, so `SEND[state]` is never undefined. A new state in
 * `useFeedbackDraft` needs an entry here.
 */
const SEND = {
  open: { label: 'Öneri Gönder', icon: Send },
  saving: { label: 'Kaydediliyor...', icon: Send },
  saved: { label: 'Kaydedildi!', icon: Check },
};

export function FeedbackWriting({ pageLabel, suggestions, draft }: FeedbackWritingProps) {
  // The counter shows the raw length while `submit` sends the trimmed text: two letters with three
  // spaces around them count as 5 characters, but 2 are sent.
  const { text, setText, state, submit } = draft;
  const field = useId();
  return (
    <>
      {suggestions.length > 0 && (
        <section className="mb-5">
          <Heading>{tx('Hızlı Öneriler')}</Heading>
          <div className="flex flex-wrap gap-2">
            {suggestions.map((key) => {
              const suggestion = tx(key);
              // The choice is derived, not stored: changing one letter of a chosen suggestion
              // releases its button, and typing its exact text presses it.
              const isChosen = suggestion === text;
              return (
                <button
                  key={key}
                  type="button"
                  aria-pressed={isChosen}
                  onClick={() => setText(suggestion)}
                  className={`press touch rounded-2xl border px-3.5 py-2 text-left text-[13px]/[18px] ${isChosen ? 'border-orange-500 bg-orange-500/12 font-semibold text-orange-800 dark:text-orange-300' : 'border-line-strong text-ink-sub hover:border-ink-muted hover:text-ink'}`}
                >
                  {suggestion}
                </button>
              );
            })}
          </div>
        </section>
      )}
      <label htmlFor={field}>
        <Heading>{tx('Öneri / Geliştirme Notu')}</Heading>
      </label>
      <FieldBox tall className={text ? 'border-orange-500! focus-within:ring-orange-500/20!' : ''}>
        <textarea
          id={field}
          rows={4}
          value={text}
          readOnly={state === 'saving'}
          placeholder={tx('{pageLabel} için bir öneri yaz...', { pageLabel })}
          onChange={(event) => setText(event.target.value)}
          className={`${FIELD_CONTROL} min-h-[122px] resize-none px-4 py-3`}
        />
      </FieldBox>
      <p className="mt-1.5 text-right text-caption text-ink-sub tabular-nums">
        {tx('{textSayisi} karakter', { textSayisi: text.length })}
      </p>
      <Button
        size="lg"
        tone="orange"
        icon={SEND[state].icon}
        busy={state === 'saving'}
        disabled={!text.trim()}
        onClick={submit}
        className="mt-3 w-full"
      >
        {tx(SEND[state].label)}
      </Button>
    </>
  );
}

/**
 * A `span` made a block, because one of the headings stands inside a `label`, which may hold only
 * phrasing content.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <span className="mb-2.5 block font-bold text-[11px]/4 text-ink-sub uppercase tracking-[.05em]">
    {children}
  </span>
);
