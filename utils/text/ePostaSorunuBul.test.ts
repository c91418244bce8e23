/*
 * Checks both kinds of problem with the address they propose, the addresses that pass without a
 * word, and the text of the message.
 */
import { expect, test } from 'vitest';
import { ePostaSorunuBul } from './ePostaSorunuBul';

test.each([
  ['ayşe@gmail.com', 'ascii-disi', 'ayse@gmail.com'],
  ['AYŞE@gmial.com', 'ascii-disi', 'AYsE@gmial.com'], // only the letters are mended
  ['josé@gmail.com', 'ascii-disi', 'josé@gmail.com'],
  ['Ada@gmial.com', 'alan-yazim', 'Ada@gmail.com'],
  [' ada@gmil.com ', 'alan-yazim', 'ada@gmail.com'],
  ['ada@gmaail.com', 'alan-yazim', 'ada@gmail.com'],
  ['ada@hotmsil.com', 'alan-yazim', 'ada@hotmail.com'],
  ['a@b@outlok.com.tr', 'alan-yazim', 'a@b@outlook.com.tr'],
  ['ada@gmail.co', 'alan-yazim', 'ada@gmail.com'],
  ['ada@mme.com', 'alan-yazim', 'ada@me.com'],
])('%s: %s, perhaps %s', (address, tur, oneri) => {
  expect(ePostaSorunuBul(address)).toMatchObject({ tur, oneri });
});

test.each([undefined, '', 'ada', 'ada@', '@gmial.com', 'ada@GMAIL.com', 'ada@gmaiil.co', 'ada@keldo.com'])(
  '%s: nothing to say',
  (address) => {
    expect(ePostaSorunuBul(address)).toBeNull();
  },
);

test('the message shows both addresses', () => {
  expect(ePostaSorunuBul('ada@gmial.com')?.mesaj).toContain(
    'ada@gmial.com\n\nŞunu mu demek istediniz?\nada@gmail.com',
  );
});
