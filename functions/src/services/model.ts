import { HttpsError } from 'firebase-functions/https';
import { settings } from '../shared/settings';

type Part =
  | { type: 'text'; text: string }
  | { type: 'image_url'; image_url: { url: string } }
  | { type: 'file'; file: { filename: string; file_data: string } }
  | { type: 'input_audio'; input_audio: { data: string; format: string } };

export interface ModelMessage {
  role: 'system' | 'user' | 'assistant';
  content: string | Part[];
}

interface ModelReply {
  choices?: { message?: { content?: unknown } }[];
}

export const isModelConnected = () => settings.modelAddress !== undefined;

/** Asks the AI model. Without one it fails and says so; a function that can answer from stored data asks first. */
export async function askModel(messages: ModelMessage[], patienceMs = 120_000): Promise<string> {
  if (!settings.modelAddress)
    throw new HttpsError('unavailable', 'Bu kurulumda yapay zekâ modeli bağlı değil.');
  const answer = await fetch(`${settings.modelAddress}/chat/completions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${settings.modelKey ?? ''}` },
    body: JSON.stringify({ model: settings.modelName, messages }),
    signal: AbortSignal.timeout(patienceMs),
  }).catch(() => null);
  const reply = (answer?.ok ? await answer.json() : null) as ModelReply | null;
  const text = reply?.choices?.[0]?.message?.content;
  if (typeof text !== 'string')
    throw new HttpsError('unavailable', 'Yapay zekâ modeli şu an yanıt vermiyor.');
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
