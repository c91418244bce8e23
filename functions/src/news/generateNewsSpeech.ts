import { HttpsError } from 'firebase-functions/https';
import { callable } from '../shared/callable';
import { settings } from '../shared/settings';
import { readNewsId } from './readNewsId';
import { testTone } from './testTone';

/** An address at which an article is read aloud. Where no speech service is connected, the reader's device speaks. */
export const generateNewsSpeech = callable(readNewsId, async () => {
  if (settings.testSpeech) return { audioUrl: testTone() };
  throw new HttpsError('unavailable', 'Bu kurulumda seslendirme hizmeti bağlı değil.');
});
