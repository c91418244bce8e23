/*
 * Reveals a text by one more character per tick and reports once when it is whole; a new text
 * starts over.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { BODY_TEXT, FormattedText } from './FormattedText';

type TypewriterTextProps = { text: string; onComplete?: () => void };

const LETTER_MS = 32;

/** A text that appears letter by letter. */
export const TypewriterText = memo(({ text, onComplete }: TypewriterTextProps) => {
  const [shown, setShown] = useState({ text, length: 0 });
  // Reset while rendering, so a new text is never shown cut at the old one's length.
  if (shown.text !== text) setShown({ text, length: 0 });
  // Calls the latest onComplete without restarting the timer when that function changes.
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    let length = 0;
    const timer = setInterval(() => {
      // An empty text stays at 0 and completes on the first tick.
      length = Math.min(length + 1, text.length);
      setShown({ text, length });
      if (length < text.length) return;
      clearInterval(timer);
      complete();
    }, LETTER_MS);
    return () => clearInterval(timer);
  }, [text]);
  return <FormattedText text={text.slice(0, shown.length)} className={BODY_TEXT} />;
});
