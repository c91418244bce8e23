import { expect, test } from 'vitest';
import type { AiChatMessage } from './aiChat';
import { toDisplayMessage } from './displayMessage';
import { liveStatusOf } from './liveStatus';

const message = (sender: AiChatMessage['sender'], text: string) =>
  toDisplayMessage({ id: text, sender, text, createdAt: null, isStreaming: sender === 'ai' });

test.each([
  ['📎 [Belge Yüklendi: cv.pdf](https://depo.example/1)', /^📄 Ekli/],
  ['Bu ilan nasıl?', /^Keldo mesajını/],
])('while the answer to "%s" is empty, it is told what is read', (question, label) => {
  const asked = [message('user', 'önceki 📎'), message('user', question)];
  expect(liveStatusOf(asked).label).toMatch(label);
  expect(liveStatusOf([...asked, message('ai', '')]).label).toMatch(label);
});
