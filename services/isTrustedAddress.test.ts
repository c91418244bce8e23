import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.resetModules();
});

const LOCAL = 'http://127.0.0.1:9199/v0/b/demo-keldo.appspot.com/o/a.webp?alt=media';

test.each([
  [true, LOCAL],
  [true, 'http://localhost:9199/demo-keldo.appspot.com/a.webp?X-Goog-Signature=1'],
  [true, '/assets/images/logo.webp'],
  [true, 'blob:http://localhost:3000/1'],
  [true, 'data:image/png;base64,AAAA'],
  [true, 'https://lh3.googleusercontent.com/a/1'],
  [false, 'https://evil.example/a.webp'],
  [false, '//evil.example/a.webp'],
  [false, 'https://googleusercontent.com.evil.example/a'],
  [false, `https://evil.example/?${LOCAL}`],
  [false, 'http://127.0.0.1:9199/v0/b/demo-keldo.appspot.com/../evil/o/a'],
  [false, 'http://127.0.0.1:9199@evil.example/v0/b/demo-keldo.appspot.com/o/a'],
  [false, 'https://['],
])('%s: %s', async (isTrusted, address) => {
  const { isTrustedAddress } = await import('./isTrustedAddress');
  expect(isTrustedAddress(address)).toBe(isTrusted);
});

test('the hosted product trusts its own bucket, and neither the local one nor those of others', async () => {
  for (const [name, value] of [
    ['API_KEY', 'k'],
    ['PROJECT_ID', 'keldo'],
    ['STORAGE_BUCKET', 'keldo.appspot.com'],
  ])
    vi.stubEnv(`VITE_KELDO_${name}`, value);
  vi.resetModules();
  const { isTrustedAddress } = await import('./isTrustedAddress');
  const server = 'https://firebasestorage.googleapis.com/v0/b';
  expect(
    [
      `${server}/keldo.appspot.com/o/a`,
      'https://storage.googleapis.com/keldo.appspot.com/a?X-Goog-Signature=1',
      `${server}/other.appspot.com/o/a`,
      LOCAL,
    ].map(isTrustedAddress),
  ).toEqual([true, true, false, false]);
});
