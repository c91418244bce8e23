import { memo, useLayoutEffect, useRef } from 'react';
import { useColorScheme } from '@/components/ui/theme/useColorScheme';
import { addedTo, answerHtml } from './answerHtml';
import { answerStyle } from './answerStyle';

type WebMarkdownProps = { text: string };

/** What an assistant has written, in the markdown that it writes. */
export const WebMarkdown = memo(({ text }: WebMarkdownProps) => text && <Fragment text={text} />);

const PART_LENGTH = 500;
/** The fifth last is out of sight for good. The browser would lay out the later ones once more as they come and go. */
const RESTING = '.md-part:nth-last-child(5)';

/** These keep no distance to what stands before them, which would be lost between two parts. */
const MAY_BEGIN_PART = /^<(p|ul|ol)\b/;

/** Where new blocks go. A long answer grows in parts, so that those out of sight cost nothing while it is written. */
function growingEnd(root: Element, length: number, added: string): Element {
  const number = Math.floor(length / PART_LENGTH);
  const last = root.lastElementChild as HTMLElement | null;
  const open = last?.dataset.part ? last : root;
  if (number === Number(last?.dataset.part ?? 0) || !MAY_BEGIN_PART.test(added)) return open;
  const part = document.createElement('div');
  part.className = 'md-part';
  part.dataset.part = String(number);
  root.querySelector(RESTING)?.classList.add('md-rest');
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
    if (added === null) {
      container.current!.innerHTML = `<style>${answerStyle(isDark)}</style><div class="md-root">${answerHtml(text)}</div>`;
    } else {
      // A long answer that is drawn anew at each of its paragraphs makes a phone stutter.
      const html = answerHtml(added);
      const root = container.current!.lastElementChild!;
      growingEnd(root, text.length, html).insertAdjacentHTML('beforeend', html);
    }
  }, [text, isDark]);
  return <div ref={container} className="min-h-px" />;
}
