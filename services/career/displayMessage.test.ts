import { expect, test } from 'vitest';
import type { AiChatMessage } from './aiChat';
import { type LiveAnswerEntry, toDisplayMessage } from './displayMessage';

const answer = (text: string, more: Partial<AiChatMessage> = {}): AiChatMessage => ({
  ...{ id: 'm', sender: 'ai', createdAt: null, text, ...more },
});
const live = (text: string): LiveAnswerEntry => ({
  ...{ text, reasoning: '', steps: [], isStreaming: true, toolType: null, toolName: null, toolsHistory: [] },
});

test.each([
  ['<think>plan</think>Merhaba', '', 'Merhaba', 'plan'],
  ['<think>plan', '', '', 'plan'],
  ['Selam verilecek, cevap vereyim.</think>Merhaba', '', 'Merhaba', 'Selam verilecek, cevap vereyim.'],
  ['<think>plan</think>Merhaba', 'Uzun plan', 'Merhaba', 'Uzun plan'],
  ['Bir <THINK>a</think> iki <think>b</think>', 'c', 'Bir  iki', 'c\na\nb'],
  ['<think>Plan Mer</think>haba', '', 'Merhaba', 'Plan'],
  ['<think>son pl</think>an Merhaba', '', 'Merhaba', 'son plan'],
  ['Merhaba </thi', '', 'Merhaba', ''],
])('"%s" with the reasoning "%s" is "%s", thought "%s"', (text, reasoningContent, shown, thought) => {
  const message = toDisplayMessage(answer(text, { reasoningContent, isStreaming: false }));
  expect([message.text, message.reasoningContent]).toEqual([shown, thought]);
});

const cards = '{"cards":[{"position":"Kaptan","matchScore":"72"},{"company":"Mavi"},null]}';
test.each<[string, string, boolean, object]>([
  [
    'job cards, whose intro is the words around them',
    `Buldum.\n\`\`\`json\n${cards}\n\`\`\`Bitti.`,
    false,
    { cardsData: { introText: 'Buldum.\n Bitti.', cards: [{ position: 'Kaptan', matchScore: 72 }] } },
  ],
  [
    'what follows a record only once the answer is whole',
    '{"jobId":"j1","position":"Kaptan"} Bak',
    true,
    { text: '', cardData: { jobId: 'j1', position: 'Kaptan' } },
  ],
  [
    'a report as far as it has come',
    'Bence: {"type":"job_analysis","verdict":"UYGUN","overallSc',
    true,
    { text: 'Bence:', analysisData: { verdict: 'UYGUN', strengths: [] } },
  ],
  [
    'no rest of a record that was stopped in the middle',
    'Buldum. {"cards":[{"position":"Kaptan"},{"position":"Aş',
    false,
    { cardsData: { introText: 'Buldum.', cards: [{ position: 'Kaptan' }] } },
  ],
  ['the intro when no card can be shown', '{"cards":[{}],"introText":"Yok."}', false, { text: 'Yok.' }],
  ['a fenced letter unchanged', '```\nSayın {ad},\n```', false, { text: '```\nSayın {ad},\n```' }],
  ['a list unchanged', '[1, 2]', false, { text: '[1, 2]' }],
  [
    'cards behind a fenced block that is none',
    `\`\`\`x\`\`\` {"position":"Kaptan"}`,
    false,
    { cardData: { position: 'Kaptan' } },
  ],
])('an answer shows %s', (_what, text, isStreaming, shown) => {
  expect(toDisplayMessage(answer(text, { isStreaming }))).toMatchObject(shown);
});

test('a record that only holds words is shown as them', () => {
  const message = toDisplayMessage(answer('{"reply":"Merhaba"}'));
  expect(message.text).toBe('Merhaba');
  expect(message).not.toHaveProperty('cardData');
});

test('a question is never read as a record', () => {
  expect(toDisplayMessage(answer('{"reply":"x"}', { sender: 'user' })).text).toBe('{"reply":"x"}');
});

test('the progress shows until the server has ended the message', () => {
  expect(toDisplayMessage(answer('', { isStreaming: true }), live('Yol')).text).toBe('Yol');
  expect(toDisplayMessage(answer('Son', { isStreaming: false }), live('Yol')).text).toBe('Son');
});

test('each source counts once, and an older answer has its seconds too', () => {
  const call = (...urls: string[]) => ({
    name: 'web_search',
    input: 'a',
    sources: urls.map((url) => ({ url })),
  });
  const toolsHistory = [call('https://a', ''), call('https://b', 'https://a')];
  expect(toDisplayMessage(answer('a', { toolsHistory, durationMs: 12_345 }))).toMatchObject({
    sources: [{ url: 'https://a' }, { url: 'https://b' }],
    usedTools: [{ name: 'web_search', input: 'a' }, {}],
    durationSec: '12.3',
  });
});
