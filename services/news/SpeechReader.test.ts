import { expect, it, vi } from 'vitest';
import { generateNewsSpeech } from './newsCalls';
import { SpeechReader } from './SpeechReader';

vi.mock('./newsCalls');
const ARTICLE = { newsId: 'n1', title: 'Fırtına', summary: 'Gemi döndü. Herkes iyi.', analysis: '' };

class Utterance {
  onend?: () => void;
  onerror?: () => void;
  constructor(readonly text: string) {}
}
const spoken: Utterance[] = [];
vi.stubGlobal('SpeechSynthesisUtterance', Utterance);
vi.stubGlobal('speechSynthesis', { speak: (one: Utterance) => spoken.push(one), cancel: () => {} });

it('without a recording the device reads the article, until it is done', async () => {
  vi.mocked(generateNewsSpeech).mockRejectedValue(new Error());
  const reader = new SpeechReader();
  await reader.start(ARTICLE);
  expect(spoken.map(({ text }) => text)).toEqual(['Fırtına.', 'Gemi döndü.', 'Herkes iyi.']);
  expect(reader.getState().mode).toBe('device');
  spoken.at(-1)!.onend!();
  expect(reader.getState().mode).toBe('silent');
});

it('nothing begins to speak after the screen has gone, and an old sentence ends no new reading', async () => {
  spoken.length = 0;
  const reader = new SpeechReader();
  const started = reader.start(ARTICLE);
  reader.stop();
  await started;
  expect(spoken).toEqual([]);

  await reader.start(ARTICLE);
  reader.stop();
  await reader.start(ARTICLE);
  spoken[0]!.onerror!(); // browsers tell of it when they get to it
  expect(reader.getState().mode).toBe('device');
});

it('a device that offers speech but has no voice says so', async () => {
  spoken.length = 0;
  const onMute = vi.fn();
  const reader = new SpeechReader(onMute);
  await reader.start(ARTICLE);
  spoken[0]!.onerror!();
  expect(reader.getState().mode).toBe('silent');
  expect(onMute).toHaveBeenCalledOnce();
});
