import { memo, useLayoutEffect, useRef } from 'react';
import { useColorScheme } from '@/components/ui/theme/useColorScheme';
import { addedTo, answerHtml } from './answerHtml';
import { answerStyle } from './answerStyle';

type WebMarkdownProps = { text: string };

/** What an assistant has written, in the markdown that it writes. */
export const WebMarkdown = memo(({ text }: WebMarkdownProps) => text && <Fragment text={text} />);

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
      container.current!.lastElementChild!.insertAdjacentHTML('beforeend', answerHtml(added));
    else
      container.current!.innerHTML = `<style>${answerStyle(isDark)}</style><div class="md-root">${answerHtml(text)}</div>`;
  }, [text, isDark]);
  return <div ref={container} className="min-h-px" />;
}
