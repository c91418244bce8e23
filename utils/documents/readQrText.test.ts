/*
 * Feeds addresses, JSON and plain text to `readQrText` and checks which personal details come out.
 */
import { expect, test } from 'vitest';
import { readQrText } from './readQrText';

test.each([
  [
    'https://belge.example/d?tc=01234567890&ad=işıl&soyad=yıldız',
    { tcNo: '01234567890', firstName: 'IŞIL', lastName: 'YILDIZ', fullName: 'IŞIL YILDIZ' },
  ],
  ['https://belge.example/d?tc=1234567890', {}],
  ['https://belge.example/d?tckn=1234567890&no=12345678901', { tcNo: '12345678901' }],
  ['{"tckn":12345678901,"adSoyad":"Deniz Akıntı"}', { tcNo: '12345678901', fullName: 'DENIZ AKINTI' }],
  ['{"kimlikNo":"0123","ad":"Deniz","soyad":7}', { firstName: 'DENIZ' }],
  ['TC 12345678901 DENİZ', { tcNo: '12345678901' }],
  ['01234567890 123456789012', {}],
  ['null', {}],
  ['', {}],
])('%s', (text, person) => {
  // Strict equality also rejects keys that are present but undefined, so whatever was not read has
  // to be absent from the result.
  expect(readQrText(text)).toStrictEqual({ mode: 'qr', rawValue: text, ...person });
});
