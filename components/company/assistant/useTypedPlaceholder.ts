/*
 * Writes a text out one letter at a time after a pause and returns the part to show now, closed by
 * a bar until the text is whole.
 */
import { useEffect, useState } from 'react';
import { prefersCalm } from '@/components/ui/motion/calm';

const BEGINS_AFTER = 700;
const LETTER_MS = 55;

/** A text that writes itself once, behind a caret. */
export function useTypedPlaceholder(text: string): string {
  const [length, setLength] = useState(0);
  useEffect(() => {
    if (prefersCalm()) return setLength(text.length);
    let written = 0;
    let timer = 0;
    const write = () => {
      written++;
      setLength(written);
      if (written === text.length) clearInterval(timer);
    };
    const begin = setTimeout(() => {
      timer = window.setInterval(write, LETTER_MS);
    }, BEGINS_AFTER);
    // The effect may end during the pause or during the writing, so both timers are cleared.
    return () => {
      clearTimeout(begin);
      clearInterval(timer);
    };
  }, [text]);
  // With "Hello" and a length of 2 this gives "He|"; at 5 the bar goes.
  return length < text.length ? `${text.slice(0, length)}|` : text;
}
