export type AnswerSource = { url: string; title?: string };

/** A tool that an answer has used, and what the assistant gave it. */
export type ToolCall = { name: string; input: string; sources?: readonly AnswerSource[] };

/** A round of work: what the assistant said before it, and the tools it used. */
export type AnswerStep = {
  text: string;
  tools: readonly { name: string; input: string; sourceCount?: number }[];
};

/**
 * `chat_streams/{uid}/{conversation}/{messageId}`: how far an answer has come. The server writes it, and it is gone soon
 * after the end.
 */
export type ChatStreamNode = {
  /** "executing_tool" while a tool runs, at the end "done" or "error"; anything else: being written. */
  status: string;
  text: string;
  reasoningContent: string;
  steps: readonly AnswerStep[];
  current_tool: { type: string; name: string; input: string } | null;
  tools_history: readonly ToolCall[];
  /** JSON of the staff assistant's whole answer, at its end. */
  answer?: string;
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const listOf = <Entry>(value: unknown): readonly Entry[] => (Array.isArray(value) ? value : []);

/** Stored steps may lack their tools. */
export const readSteps = (value: unknown): readonly AnswerStep[] =>
  listOf<Partial<AnswerStep>>(value).map(({ text, tools }) => ({ text: textOf(text), tools: listOf(tools) }));

/** The tree leaves out what is empty. */
export function readChatStreamNode(value: Record<string, unknown>): ChatStreamNode {
  const status = textOf(value.status);
  const tool = status === 'executing_tool' ? (value.current_tool as Record<string, unknown> | null) : null;
  return {
    status,
    text: textOf(value.text),
    reasoningContent: textOf(value.reasoningContent),
    steps: readSteps(value.steps),
    current_tool: tool && { type: textOf(tool.type), name: textOf(tool.name), input: textOf(tool.input) },
    tools_history: listOf(value.tools_history),
    answer: textOf(value.answer),
  };
}

export const isFinal = ({ status }: ChatStreamNode) => status === 'done' || status === 'error';
