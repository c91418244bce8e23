/*
 * Checks that the name and type given to a reader agree, whatever the sender stored.
 */
import { expect, it } from 'vitest';
import { servedAs } from './servedAs';

const BYTES = 'application/octet-stream';
// A known stored type wins and adds its ending when the name has another. Otherwise the ending
// chooses the type, and an unknown ending gets ".bin"; a name without any ending stays bare.
it.each([
  ['Pasaport', 'application/pdf', 'Pasaport.pdf', 'application/pdf'],
  ['Pasaport.pdf.exe', 'application/pdf', 'Pasaport.pdf.exe.pdf', 'application/pdf'],
  ['Fatura.exe', BYTES, 'Fatura.exe.bin', BYTES],
  ['Sözleşme.PDF', BYTES, 'Sözleşme.PDF', 'application/pdf'],
  ['gemi.jpeg', 'image/jpeg', 'gemi.jpeg', 'image/jpeg'],
  ['not.txt', 'text/plain;a=b, text/html', 'not.txt', 'text/plain'],
  ['sayfa.html', 'text/html', 'sayfa.html.bin', BYTES],
  ['ses.webm', 'audio/webm;codecs=opus', 'ses.webm', 'audio/webm'],
  ['demo05', 'image/svg+xml', 'demo05.svg', 'image/svg+xml'],
  ['ses.exe', 'audio/new', 'ses.exe.bin', 'audio/new'],
  ['sağlık raporu', '', 'sağlık raporu', BYTES],
])('%s, stored as %j, comes as %s', (name, stored, shownName, type) => {
  expect(servedAs(name, stored)).toEqual({ name: shownName, type });
});
