/*
 * Offers the questions that suggestionsFor picks as a scrolling row of buttons, and a press hands
 * the button's own text to onSelect. That text is also the React key, so a list must not hold the
 * same question twice.
 */
import { memo } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { ScrollRow } from '@/components/ui/ScrollRow';
import { suggestionsFor } from './suggestions';

type SuggestionChipsProps = {
  position?: string | null;
  /**
   * False drops the question about uploading, which leaves four chips of five.
   */
  showUploadButton: boolean;
  onSelect: (text: string) => void;
};

/** A press asks the question. */
export const SuggestionChips = memo(({ position, showUploadButton, onSelect }: SuggestionChipsProps) => (
  <ScrollRow label="Öneriler">
    {suggestionsFor(position, showUploadButton).map((question) => (
      <Pressable
        key={question}
        onClick={() => onSelect(question)}
        className="touch press min-h-9 shrink-0 rounded-full border border-line-strong px-3.5 font-medium text-[13px]/5 text-ink hover:bg-surface-hover"
      >
        {question}
      </Pressable>
    ))}
  </ScrollRow>
));
