/*
 * Gives pointsIn the first bytes of several picture formats, written in hex, and expects the same
 * 321 by 123 points from each. Heads without a readable size and files that are no pictures are
 * checked apart.
 */
import { expect, it } from 'vitest';
import { pointsIn } from './pictureSize';

/**
 * One segment that declares 16 bytes: pointsOfJpeg steps from byte 2 over 2 + 16 and lands on byte
 * 20, where the text appended to this begins.
 */
const JPEG_HEAD = `ffd8ffe00010${'00'.repeat(14)}`;
it.each([
  ['PNG', '89504e470d0a1a0a0000000d49484452000001410000007b'],
  ['GIF', '47494638376141017b008100'],
  ['JPEG', `${JPEG_HEAD}ffc0001108007b0141`],
  ['JPEG in steps', `${JPEG_HEAD}ffc2001108007b0141`],
  ['WebP', '524946469e000000574542505650382092000000b00c009d012a41017b00'],
  ['WebP without loss', '5249464626000000574542505650384c1a0000002f40811e00'],
  ['WebP with gaps', '52494646ce00000057454250565038580a000000100000004001007a0000'],
  ['AVIF', '00000020667479706176696600000000000000146973706500000000000001410000007b'],
])('%s tells its size in its first bytes', (_, head) => {
  // The zeros behind each head matter: pointsIn answers 0 for fewer than 32 bytes.
  const bytes = Buffer.alloc(100);
  bytes.write(head, 'hex');
  expect(pointsIn(bytes)).toBe(321 * 123);
});

it('what hides its size counts as too large, what is no picture as none', () => {
  const text = (content: string) => Buffer.from(content.padEnd(99));
  // The segment declares 65535 bytes, so the next step leaves the buffer before a frame was found.
  expect(pointsIn(Buffer.from(`${JPEG_HEAD}ffe1ffff`.padEnd(80, '0'), 'hex'))).toBe(Number.POSITIVE_INFINITY);
  expect([pointsIn(text('%PDF-1.7')), pointsIn(text('Merhaba')), pointsIn(Buffer.of(1))]).toEqual([0, 0, 0]);
});
