import type { Piece, ToolCall } from './chat';
import { modelFailed } from './model';

interface ToolCallPart {
  index?: number;
  id?: string;
  function?: { name?: string; arguments?: string };
}

interface Chunk {
  choices?: {
    delta?: {
      content?: string | null;
      /** Two spellings are in use. */
      reasoning_content?: string | null;
      reasoning?: string | null;
      tool_calls?: ToolCallPart[];
    };
  }[];
  usage?: { total_tokens?: number } | null;
  error?: unknown;
}

async function* chunksIn(body: AsyncIterable<Uint8Array>): AsyncGenerator<Chunk> {
  const decoder = new TextDecoder();
  let unfinishedLine = '';
  for await (const bytes of body) {
    const lines = (unfinishedLine + decoder.decode(bytes, { stream: true })).split(/\r?\n/);
    unfinishedLine = lines.pop()!;
    for (const line of lines) {
      const data = /^data:\s*(.*)$/.exec(line)?.[1];
      if (data === '[DONE]') return;
      if (data) yield JSON.parse(data);
    }
  }
}

/** A tool call comes in pieces as well; some services number them, others only begin each with its id. */
function addToCalls(calls: ToolCall[], { index, id, function: part }: ToolCallPart): void {
  const place = index ?? (id ? calls.length : Math.max(0, calls.length - 1));
  calls[place] ??= { id: id ?? `call${place}`, name: '', input: '' };
  calls[place].name += part?.name ?? '';
  calls[place].input += part?.arguments ?? '';
}

/** What a streamed answer says, as it arrives. One that says nothing at all has failed. */
export async function* piecesOf(body: AsyncIterable<Uint8Array>): AsyncGenerator<Piece> {
  const calls: ToolCall[] = [];
  let hasText = false;
  for await (const { choices, usage, error } of chunksIn(body)) {
    if (error) throw modelFailed();
    const delta = choices?.[0]?.delta;
    const reasoning = delta?.reasoning_content ?? delta?.reasoning;
    if (reasoning) yield { reasoning };
    if (delta?.content) {
      hasText = true;
      yield { text: delta.content };
    }
    for (const part of delta?.tool_calls ?? []) addToCalls(calls, part);
    if (usage?.total_tokens) yield { tokens: usage.total_tokens };
  }
  if (!hasText && !calls.length) throw modelFailed();
  for (const call of calls.filter(Boolean)) yield { call }; // a service may leave numbers out
}
