import { memo } from 'react';
import { ChatMarkdown } from './ChatMarkdown';
import { BODY_TEXT, FormattedText } from './FormattedText';
import { splitStreamedMarkdown } from './splitStreamedMarkdown';

type StreamingMarkdownProps = { text: string; isStreaming?: boolean };

/** An answer in the making: what has settled as markdown, the paragraph being written as plain text. */
export const StreamingMarkdown = memo(({ text, isStreaming = false }: StreamingMarkdownProps) => {
  const { stable, tail } = isStreaming ? splitStreamedMarkdown(text) : { stable: text, tail: '' };
  return (
    <>
      <ChatMarkdown text={stable} />
      <FormattedText text={tail.replace(/^[\r\n]+/, '')} className={`${BODY_TEXT} ${stable && 'mt-2'}`} />
    </>
  );
});
