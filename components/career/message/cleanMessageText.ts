import { withoutRecords } from '@/utils/text/withoutRecords';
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

/** What of a message is for its reader, apart from the model's thoughts and from files and links. */
export function cleanMessageText(given: string, knownReasoning: string) {
  const [block, thought] = THOUGHT.exec(given) ?? [];
  const said = block === undefined ? given : given.replace(block, () => '').trim();
  return {
    reasoning: thought?.trim() ?? knownReasoning,
    ...extractMessageLinks(withoutRecords(withoutLeakedCall(said)).trim()),
  };
}
