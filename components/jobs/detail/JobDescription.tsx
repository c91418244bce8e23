/*
 * Shows a post's description folded, with a button that appears when there is more to read, judged
 * by measured height or by length.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { tx } from '@/i18n/tx';
import { JobSection } from './JobSection';

const LONG = 150;

/** Folded to four lines at first. */
export function JobDescription({ text }: { text?: string }) {
  const [isExpanded, setExpanded] = useState(false);
  const [isCut, setCut] = useState(false);
  const paragraph = useRef<HTMLParagraphElement>(null);
  // Measured before the browser paints, so the button doesn't pop in afterwards.
  useLayoutEffect(() => {
    const element = paragraph.current;
    // An unfolded paragraph has nothing cut off, and measuring it would remove the button for
    // folding back. The spare pixel absorbs rounding: 96 visible of 120 is cut, 96 of 97 is not.
    if (element && !isExpanded) setCut(element.scrollHeight > element.clientHeight + 1);
  }, [isExpanded]);
  const shown = text || tx('Bu ilan için detaylı açıklama belirtilmemiştir.');
  return (
    <JobSection title={tx('İş Tanımı ve Detaylar')}>
      <p
        ref={paragraph}
        className={`wrap-break-word whitespace-pre-line text-[15px]/6 text-ink-sub ${isExpanded ? '' : 'line-clamp-4'}`}
      >
        {shown}
      </p>
      {(isCut || shown.length > LONG) && (
        <button
          type="button"
          aria-expanded={isExpanded}
          onClick={() => setExpanded(!isExpanded)}
          className="touch relative mt-2 font-semibold text-blue-700 text-sm hover:underline dark:text-blue-400"
        >
          {tx(isExpanded ? 'Daha Az Göster' : 'Devamını Oku')}
        </button>
      )}
    </JobSection>
  );
}
