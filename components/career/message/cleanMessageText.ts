import { parseLooseJson } from '@/utils/text/looseJson';
import { extractMessageLinks } from './extractMessageLinks';

const THOUGHT = /<think>([\s\S]*?)(?:<\/think>|$)/i;

/** Where a model has begun to write a tool call into its answer. */
const LEAKED_CALL =
  /<\s*\|[\s\S]{0,20}(?:DSML|tool_call|invoke)|<[\s\]]*minimax[\s[]*>|<[\s/]*tool_call\s*>|<\s*invoke(?!\w)/i;
/** What such a call leaves behind in front of it: "[abc~[" and brackets. */
const LEFT_OVER = /\[[a-z\d+/=]{0,6}~?\[?[\s[\]|~<>]*$/i;
const OPEN_BRACKETS = /[\s[\]{}()<>|~]+$/;

function withoutLeakedCall(text: string): string {
  const start = text.search(LEAKED_CALL);
  return start < 0 ? text : text.slice(0, start).replace(LEFT_OVER, '').replace(OPEN_BRACKETS, '').trim();
}

const FENCED_BLOCK = /(```[\s\S]*?```)/;

/** Only a list that is complete counts: a letter may begin with "[1]". */
function readRecord(content: string): unknown {
  if (!content.startsWith('[')) return parseLooseJson(content);
  try {
    return JSON.parse(content);
  } catch {
    return null;
  }
}
const isRecord = (block: string) =>
  Object.keys(readRecord(block.replace(/^```(?:json)?|```$/gi, '').trim()) ?? {}).length > 0;

/** A record that is still being written, in a block of its own or among the words. */
function withoutOpenRecord(text: string): string {
  const fence = text.indexOf('```');
  if (fence >= 0) return text.slice(0, fence);
  const brace = text.indexOf('{');
  return brace >= 0 && text.includes('"', brace) ? text.slice(0, brace) : text;
}

/** Records are for the interface; what else stands in a block was asked for, be it a letter. */
const withoutRecords = (text: string) =>
  text
    .split(FENCED_BLOCK)
    .map((part, index) => (index % 2 === 0 ? withoutOpenRecord(part) : isRecord(part) ? '' : part))
    .join('')
    .trim();

/** What of a message is for its reader, apart from the model's thoughts and from files and links. */
export function cleanMessageText(given: string, knownReasoning: string) {
  const [block, thought] = THOUGHT.exec(given) ?? [];
  const said = block === undefined ? given : given.replace(block, () => '').trim();
  return {
    reasoning: thought?.trim() ?? knownReasoning,
    ...extractMessageLinks(withoutRecords(withoutLeakedCall(said))),
  };
}
