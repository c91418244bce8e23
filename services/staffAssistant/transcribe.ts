import { aktifDil } from '@/i18n/aktifDil';
import { callFunction } from '@/services/backend/callFunction';
import { dataAddressOf } from '@/services/dataAddressOf';

/** The words in a recording; empty when nobody speaks. */
export async function transcribe(recording: File): Promise<string> {
  const base64Data = (await dataAddressOf(recording)).split(',')[1];
  const mimeType = recording.type.split(';', 1)[0] || 'audio/webm';
  const payload = { base64Data, mimeType, dil: aktifDil() };
  const { text } = await callFunction<{ text?: string }>('transcribeAudio', payload);
  return text?.trim() ?? '';
}
