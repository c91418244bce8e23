import { HttpsError } from 'firebase-functions/https';
import { settings } from '../shared/settings';

export type Part =
  | { type: 'text'; text: string }
  | { type: 'image_url'; image_url: { url: string } }
  | { type: 'file'; file: { filename: string; file_data: string } }
  | { type: 'input_audio'; input_audio: { data: string; format: string } };

export interface ModelMessage {
  role: 'system' | 'user' | 'assistant';
  content: string | Part[];
}

export interface FileContent {
  base64: string;
  /** Media type. */
  type: string;
  name?: string;
}

interface ModelReply {
  choices?: { message?: { content?: unknown } }[];
}

export const isModelConnected = () => settings.modelAddress !== undefined;

/** `status` of its answer, for who tells a used-up quota from a refusal. */
export const modelFailed = (status?: number) =>
  new HttpsError('unavailable', 'Yapay zekâ modeli şu an yanıt vermiyor.', status && { status });

/** Half an emoji, left over by some cut: services refuse the whole request for it. */
const HALF_CHARACTER = /\p{Surrogate}/gu;
const wellFormed = (_name: string, value: unknown) =>
  typeof value === 'string' ? value.replace(HALF_CHARACTER, '') : value;

/** Null when the service cannot be reached; the log then says why. */
export async function requestCompletion(request: object, signal: AbortSignal): Promise<Response | null> {
  try {
    const answer = await fetch(`${settings.modelAddress}/chat/completions`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${settings.modelKey ?? ''}` },
      body: JSON.stringify({ model: settings.modelName, ...request }, wellFormed),
      signal,
    });
    if (!answer.ok) console.error(`The language model answered with status ${answer.status}.`);
    return answer;
  } catch (error) {
    const wasStopped = (error as Error).name === 'AbortError'; // by the reader of the answer
    if (!wasStopped) console.error('The language model gave no answer:', error);
    return null;
  }
}

/** A picture or document as a part of a message. */
export function filePart({ base64, type, name = 'file' }: FileContent): Part {
  const address = `data:${type};base64,${base64}`;
  return type.startsWith('image/')
    ? { type: 'image_url', image_url: { url: address } }
    : { type: 'file', file: { filename: name, file_data: address } };
}

/** A server function ends after 60 seconds unless its options say more; it must still be able to answer. */
const PATIENCE = 50_000;

/** Asks the AI model. Without one it fails and says so; a function that can answer from stored data asks first. */
export async function askModel(messages: ModelMessage[], patienceMs = PATIENCE): Promise<string> {
  if (!isModelConnected()) throw new HttpsError('unavailable', 'Bu kurulumda yapay zekâ modeli bağlı değil.');
  const answer = await requestCompletion({ messages }, AbortSignal.timeout(patienceMs));
  const reply = (answer?.ok ? await answer.json().catch(() => null) : null) as ModelReply | null;
  const text = reply?.choices?.[0]?.message?.content;
  if (typeof text !== 'string') throw modelFailed(answer?.status);
  return text;
}

/** The JSON object in an answer; null when it holds none. Some models put a fence around it. */
export function recordIn(answer: string): Record<string, unknown> | null {
  try {
    return JSON.parse(answer.slice(answer.indexOf('{'), answer.lastIndexOf('}') + 1));
  } catch {
    return null;
  }
}
