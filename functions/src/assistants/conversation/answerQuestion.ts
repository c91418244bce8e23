import type { Message, Model } from '../../services/chat';
import { chatModel } from '../../services/chatModel';
import { type FileContent, isModelConnected, modelFailed } from '../../services/model';
import { type Allowance, countQuestion, countTokens } from './allowance';
import { type Answer, converse } from './converse';
import { fillIn } from './fillIn';
import { orElse } from './orElse';
import type { StreamNode } from './StreamNode';
import type { Tool } from './tool';

interface Assistant<Who> {
  /** Tells a model who it is, with {slots} for the person. */
  prompt: string;
  tools: readonly Tool<Who>[];
  /** Left out, the usual one. */
  model?: Model;
  /** Answers where no model does. */
  standIn: Model;
  allowance: Allowance;
  longestMs: number;
}

interface Question<Who> {
  text: string;
  history: readonly Message[];
  files?: readonly FileContent[];
  /** For whom tools look things up. */
  who: Who;
  /** Whose allowance it uses. */
  payer: string;
  /** For the slots of the prompt. */
  person: Record<string, string>;
}

/** Answers one question, by the connected model or the stand-in, and shows how far it has come. */
export async function answerQuestion<Who>(
  { prompt, tools, model = chatModel(), standIn, allowance, longestMs }: Assistant<Who>,
  { text, history, files, who, payer, person }: Question<Who>,
  stream?: StreamNode,
): Promise<Answer> {
  await countQuestion(allowance, payer);
  const timeLimit = AbortSignal.timeout(longestMs);
  const answer = await converse({
    model: isModelConnected() ? orElse(model, standIn) : standIn,
    messages: [
      { role: 'system', content: fillIn(prompt, person) },
      ...history,
      { role: 'user', content: text, files },
    ],
    tools,
    who,
    onProgress: (progress) => stream?.show(progress),
    signal: stream ? AbortSignal.any([timeLimit, stream.stopped]) : timeLimit,
  });
  await countTokens(allowance, payer, answer.tokens);
  // It would be drawn as nothing, and nobody could ask again.
  if (!answer.card && !answer.text.trim()) throw modelFailed();
  return answer;
}
