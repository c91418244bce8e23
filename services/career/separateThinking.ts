import { withThoughtsOpened } from '@/utils/text/withThoughtsOpened';

/** Words of a model that sets its closing tag one word too early or in the middle of one. */
const BEHIND_A_START = /([A-ZÇĞİÖŞÜ][a-zçğıöşü\d]*)<\/think>(?=[a-zçğıöşü\d])/g;
const IN_A_WORD = /([a-zçğıöşü\d])<\/think>([a-zçğıöşü\d]+)/g;
const BLOCK = /<think>([\s\S]*?)(?:<\/think>|$)/gi;
const CUT_OFF_TAG = /<\/?t(?:h(?:i(?:nk?)?)?)?>?\s*$/i;

/** Takes a model's thoughts out of its answer and puts them behind the reasoning that is known already. */
export function separateThinking(answer: string, reasoning: string): { text: string; reasoning: string } {
  const mended = withThoughtsOpened(answer)
    .replace(BEHIND_A_START, '</think>$1')
    .replace(IN_A_WORD, '$1$2</think>');
  let thoughts = reasoning;
  const text = mended.replace(BLOCK, (_block, content: string) => {
    const thought = content.trim();
    if (!thoughts.includes(thought)) thoughts = thoughts ? `${thoughts}\n${thought}` : thought;
    return '';
  });
  return {
    text: (text === mended ? text : text.trim()).replace(CUT_OFF_TAG, '').trimEnd(),
    reasoning: thoughts,
  };
}
