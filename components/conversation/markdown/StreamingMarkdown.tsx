import { memo } from 'react';
import { ChatMarkdown } from './ChatMarkdown';
import { BODY_TEXT, FormattedText } from './FormattedText';
import { splitStreamedMarkdown } from './splitStreamedMarkdown';

type StreamingMarkdownProps = { text: string; isStreaming?: boolean };

/** An answer in the making: what has settled as markdown, the paragraph being written as plain text. */
export const StreamingMarkdown = memo(({ text, isStreaming = false }: StreamingMarkdownProps) => {
  const { stable, tail } = isStreaming ? splitStreamedMarkdown(text) : { stable: text, tail: '' };
  const written = tail.replace(/^[\r\n]+/, '');
  return (
    <>
      <ChatMarkdown text={stable} />
      {written && (
        <div className={stable && 'mt-2'}>
          {/* Line by line: in a long list only the last one is laid out anew. */}
          {written.split('\n').map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: lines are only added
            <FormattedText key={index} text={line || ' '} className={BODY_TEXT} />
          ))}
        </div>
      )}
    </>
  );
});
