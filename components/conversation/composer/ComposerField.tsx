import type { KeyboardEvent, ReactNode, Ref } from 'react';
import { tellOfCutPaste } from '@/components/ui/fields/tellOfCutPaste';
import { COMPOSER_LOOKS, type ComposerLook } from './looks';

export type ComposerFieldProps = {
  ref?: Ref<HTMLTextAreaElement>;
  look?: ComposerLook;
  /** For screen readers; the placeholder goes with the first letter. */
  label: string;
  placeholder: string;
  maxLength?: number;
  text: string;
  onText: (text: string) => void;
  /** Enter. With Shift it begins a new line. */
  onSend: () => void;
  /** Inside the field, before and after the text. */
  lead?: ReactNode;
  trail?: ReactNode;
};

/** Of the text alone: the buttons in the field have marks of their own. */
const FOCUS =
  'has-[textarea:focus]:border-blue-600 has-[textarea:focus]:ring-4 has-[textarea:focus]:ring-blue-600/15 dark:has-[textarea:focus]:border-blue-500';
const LINES = 'wrap-break-word max-h-30 whitespace-pre-wrap pr-3 text-[16px]/6 md:text-[15px]/6';

/** Grows with its text up to 120 px. */
export function ComposerField({
  ref,
  look = 'floating',
  label,
  placeholder,
  maxLength,
  text,
  onText,
  onSend,
  lead,
  trail,
}: ComposerFieldProps) {
  const styles = COMPOSER_LOOKS[look];
  const onKeyDown = (event: KeyboardEvent) => {
    // Within a composed word Enter only accepts it.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return;
    event.preventDefault();
    onSend();
  };
  return (
    <div className={`flex min-w-0 flex-1 items-end transition-shadow duration-150 ${styles.box} ${FOCUS}`}>
      {lead}
      <span className="relative grid min-w-0 flex-1">
        {/* Gives the field its height: not every browser lets a text area grow by itself. */}
        <span aria-hidden className={`invisible overflow-hidden ${LINES} ${styles.text}`}>
          {text}
          {'\u200b'}
        </span>
        <textarea
          ref={ref}
          rows={1}
          aria-label={label}
          placeholder={placeholder}
          maxLength={maxLength}
          enterKeyHint="send"
          value={text}
          onChange={(event) => onText(event.target.value)}
          onPaste={tellOfCutPaste}
          onKeyDown={onKeyDown}
          className={`absolute inset-0 resize-none bg-transparent text-ink outline-none placeholder:truncate placeholder:text-ink-sub ${LINES} ${styles.text}`}
        />
      </span>
      {trail}
    </div>
  );
}
