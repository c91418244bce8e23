import { memo, useLayoutEffect, useRef } from 'react';
import { useColorScheme } from '@/components/ui/theme/useColorScheme';
import { addedTo, answerHtml } from './answerHtml';
import { answerStyle } from './answerStyle';

type WebMarkdownProps = { text: string };

/** What an assistant has written, in the markdown that it writes. */
export const WebMarkdown = memo(({ text }: WebMarkdownProps) => text && <Fragment text={text} />);

const PART_LENGTH = 2500;

/** Where new blocks go. A long answer grows in parts, so that those out of sight cost nothing while it is written. */
function growingEnd(root: Element, length: number): Element {
  const number = Math.floor(length / PART_LENGTH);
  const last = root.lastElementChild as HTMLElement | null;
  if (number === 0 || last?.dataset.part === String(number)) return number && last ? last : root;
  const part = document.createElement('div');
  part.className = 'md-part';
  part.dataset.part = String(number);
  root.append(part);
  return part;
}

function Fragment({ text }: WebMarkdownProps) {
  const { isDark } = useColorScheme();
  const container = useRef<HTMLDivElement>(null);
  const drawn = useRef<{ text: string; isDark: boolean }>(null);
  useLayoutEffect(() => {
    const { current: before } = drawn;
    drawn.current = { text, isDark };
    const added = before?.isDark === isDark ? addedTo(before.text, text) : null;
    // A long answer that is drawn anew at each of its paragraphs makes a phone stutter.
    if (added !== null)
      growingEnd(container.current!.lastElementChild!, text.length).insertAdjacentHTML(
        'beforeend',
        answerHtml(added),
      );
    else
      container.current!.innerHTML = `<style>${answerStyle(isDark)}</style><div class="md-root">${answerHtml(text)}</div>`;
  }, [text, isDark]);
  return <div ref={container} className="min-h-px" />;
}
