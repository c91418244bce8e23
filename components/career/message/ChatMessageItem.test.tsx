/*
 * Checks whole messages by the text that a reader would see. Stored messages pass through
 * toDisplayMessage first, so JSON in the text becomes cards or a report in the same way as in the
 * chat. The table compares the joined text of the rendered message; the tests after it press
 * buttons and look at what was called or opened. The last table tries attachmentName alone,
 * without rendering.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import type { AiChatMessage } from '@/services/career/aiChat';
import { toDisplayMessage } from '@/services/career/displayMessage';
import { attachmentName } from './attachmentName';
import { ChatMessageItem } from './ChatMessageItem';

/**
 * The rows that use STEP.text as the answer too check that words already said in the last step are
 * not said again.
 */
const STEP = { text: 'Belgelerine bakıyorum.', tools: [{ name: 'my_document_status', input: '' }] };

/**
 * Stored fields come after the defaults, so a test can turn the sender into 'user'; props come
 * last and can replace onJobPress. The returned text is a snapshot taken right after rendering and
 * does not follow later presses.
 */
function show(stored: Partial<AiChatMessage>, props = {}) {
  const msg = toDisplayMessage({ id: 'a', sender: 'ai', createdAt: null, ...stored });
  const onJobPress = vi.fn();
  const { container } = render(
    <RouterContext value={new Router('/career', false)}>
      <AlertProvider>
        <ChatMessageItem msg={msg} onJobPress={onJobPress} {...props} />
      </AlertProvider>
    </RouterContext>,
  );
  // textContent includes what stands inside style elements, which would break the anchored
  // patterns below.
  for (const style of container.querySelectorAll('style')) style.remove(); // answers bring their own
  return { onJobPress, said: container.textContent };
}

// Neighbouring elements join without a space, hence "Keldo AI⚡ 12.3s" for 12345 ms. The anchors
// matter as much as the words: /^Keldo AITam$/ also proves that a streaming answer shows neither
// its 7.2 seconds nor the copy button.
test.each<[string, Partial<AiChatMessage>, RegExp]>([
  ['an answer without anything', {}, /^$/],
  ['an answer with its time', { text: 'Tamam.', durationMs: 12_345 }, /^Keldo AI⚡ 12.3sTamam\.Kopyala$/],
  ['one on its way', { text: 'Tam', isStreaming: true, durationSec: '7.2' }, /^Keldo AITam$/],
  [
    'one that repeats its step',
    { text: STEP.text, steps: [STEP] },
    /^Keldo AIBelgelerine bakıyorum\.Belge kontrolü$/,
  ],
  [
    'a stored step without tools',
    { text: 'Tamam.', steps: [{ text: 'Bakıyorum.' }] as never },
    /^Keldo AIBakıyorum\.Tamam\.Kopyala$/,
  ],
  ['a failure without words', { isError: true }, /Bir sorun oluştu\.Tekrar denemek için dokun$/],
  [
    'a failure after a step',
    { isError: true, text: 'Olmadı.', steps: [STEP] },
    /bakıyorum\.Belge kontrolüOlmadı\.Tekrar denemek için dokun$/,
  ],
  [
    'cards without a position',
    { text: '{"cards": [{"id": "1"}], "introText": "Hiç yok."}' },
    /^Keldo AIHiç yok\./,
  ],
  ['a job without a score', { text: '{"position": "Aşçı"}' }, /^Keldo AIAşçı⛵ Gemi📍 SeferGizliDetay$/],
  ['a job with none', { text: '{"position": "Aşçı", "matchScore": 0}' }, /%0EŞLEŞME/],
  [
    'a report with emphasis in its advice',
    { text: '{"verdict": "UYGUN", "suggestion": "Önce **vize** al."}' },
    /💡 Önce vize al\.$/,
  ],
  [
    'a report',
    { text: '{"verdict": "UYGUN", "gaps": ["Vize"]}' },
    /^Keldo AIİlan AnaliziUygunluk Raporu0\/ 100UYGUN✗ EKSİKLERVize$/,
  ],
])('%s', (_, stored, said) => {
  expect(show(stored).said).toMatch(said);
});

test('a failed answer asks again, a card hands over its job', async () => {
  const onRetry = vi.fn();
  show({ isError: true, text: 'Olmadı.' }, { onRetry });
  // No name is needed here, as the failed answer has a single button. The card is rendered beside
  // it later, so its press has to name the button.
  await userEvent.click(screen.getByRole('button'));
  expect(onRetry).toHaveBeenCalledOnce();
  const { onJobPress } = show({ text: '{"position": "Aşçı", "company": "Pruva", "jobId": "j1"}' });
  await userEvent.click(screen.getByRole('button', { name: 'Aşçı, Pruva' }));
  expect(onJobPress.mock.calls[0]![0]).toMatchObject({ jobId: 'j1', position: 'Aşçı' });
});

test('a question that is only a picture has no bubble, and the picture opens', async () => {
  const { said } = show({
    sender: 'user',
    text: '📎 [Görsel Yüklendi: cüzdan.jpg](https://depo.example/1?token=a)',
  });
  expect(said).toBe('');
  await userEvent.click(screen.getByRole('button', { name: 'cüzdan.jpg' }));
  // The lightbox is loaded by a dynamic import, so its button appears later and has to be awaited.
  await userEvent.click(await screen.findByRole('button', { name: 'Kapat' }));
  expect(screen.queryByRole('dialog')).toBeNull();
});

// Only the part up to the first ": " is dropped, so "a: b.jpg" keeps its own colon. The kind is
// not always the extension: .jpg gives JPEG, and a label that is a sentence gives DOSYA.
test.each([
  ['Belge Yüklendi: cv.pdf', false, 'cv.pdf', 'PDF'],
  ['Görsel Yüklendi: a: b.jpg', true, 'a: b.jpg', 'JPEG'],
  ['', false, 'Belge', 'BELGE'],
  ['', true, 'Görsel', 'GÖRSEL'],
  ['stcw', false, 'stcw', 'STCW'],
  ['Uzun bir makale', false, 'Uzun bir makale', 'DOSYA'],
])('the file "%s" (a picture: %s) is %s, %s', (label, isImage, name, kind) => {
  expect(attachmentName({ label, isImage, url: '' })).toEqual({ name, kind });
});
