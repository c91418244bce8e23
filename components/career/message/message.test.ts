import { expect, test } from 'vitest';
import { cleanMessageText } from './cleanMessageText';
import { extractMessageLinks } from './extractMessageLinks';
import { isTextRepeatedInLastStep } from './isTextRepeatedInLastStep';

const LETTER = '```\nSayın {Şirket},\n"M/V Poyraz" için başvuruyorum.\n```';

test.each([
  ['<THINK>plan</think> Merhaba', 'Merhaba', 'plan'],
  ['<think>her şey düşünce', '', 'her şey düşünce'],
  ['<think></think>Boş düşünce', 'Boş düşünce', ''],
  ['Sana üç ilan buldum. {"type": "job"', 'Sana üç ilan buldum.'],
  ['Sayın {isim}, merhaba', 'Sayın {isim}, merhaba'],
  ['Buyur:\n```json\n{"a": 1,}\n```\nBitti', 'Buyur:\n\nBitti'],
  ['Buyur:\n```\n["a"]\n```', 'Buyur:'],
  [`Mektubun:\n${LETTER}\nBaşka?`, `Mektubun:\n${LETTER}\nBaşka?`],
  [`Şöyle {"a": 1} \n${LETTER}`, `Şöyle ${LETTER}`],
  ['```\n[1] Pasaport\n[2] Cüzdan\n```', '```\n[1] Pasaport\n[2] Cüzdan\n```'],
  ['Buyur:\n```json\n{"a"', 'Buyur:'],
  ['Mektubun:\n```\n[Adınız Soyadınız]\n```', 'Mektubun:\n```\n[Adınız Soyadınız]\n```'],
  ['Mektubun:\n```\nSayın {Yetkili}, "Marm', 'Mektubun:\n```\nSayın {Yetkili}, "Marm'],
  ['Sayın {Yetkili}, "Marmara" gemisinde', 'Sayın {Yetkili}, "Marmara" gemisinde'],
  ['Bakıyorum [aB3~[ <｜', 'Bakıyorum [aB3~[ <｜'],
  ['Bakıyorum (şimdi) [aB3~[\n< | DSML | invoke name="x">', 'Bakıyorum (şimdi'],
  ['Bakıyorum ] <]minimax[> ...', 'Bakıyorum'],
  ['Bakıyorum [</tool_call>', 'Bakıyorum'],
  ['Bakıyorum < invoke name', 'Bakıyorum'],
  ['<invoked> kalır', '<invoked> kalır'],
])('%j shows %j', (given, text, reasoning = 'bilinen') => {
  expect(cleanMessageText(given, 'bilinen')).toEqual({ text, reasoning, attachments: [] });
});

test('files and links leave the text, web pages only', () => {
  const text = [
    'Bunlar:',
    '📎 [Görsel Yüklendi: a.bin](https://x.example/1)',
    '📎 [Belge Yüklendi: cv.pdf](https://x.example/cv.pdf?token=1)',
    '![](http://x.example/2) [](https://x.example/3.JPG?a=b) [kod](javascript:alert(1))',
  ].join('\n');
  const found = extractMessageLinks(text);
  expect(found.text.split(/\s+/)).toEqual(['Bunlar:', '[kod](javascript:alert(1))']);
  expect(found.attachments.map(({ label, isImage }) => [label, isImage])).toEqual([
    ['Görsel Yüklendi: a.bin', true],
    ['Belge Yüklendi: cv.pdf', false],
    ['', true],
    ['', true],
  ]);
});

test.each([
  ['**Pasaportun** bir ay sonra bitiyor', 'Pasaportun bir ay sonra bitiyor. Yenile.', true],
  ['⚓aPasaportun bir ay sonra bitiyor', 'Pasaportun bir ay sonra bitiyor.', true],
  ['Pasaportun bir ay sonra bitiyor', 'aPasaportun bir ay sonra bitiyor.', true],
  ['Pasaportun bir ay sonra bitiyor. Önce randevu al.', 'Pasaportun bir ay sonra bitiyor.', false],
  ['Bakıyorum', 'Bakıyorum', false],
  ['', 'Pasaportun bir ay sonra bitiyor.', false],
])('the answer %j after the step %j', (text, step, isRepeated) => {
  expect(isTextRepeatedInLastStep(text, [{ text: step, tools: [] }])).toBe(isRepeated);
});
