// @vitest-environment jsdom
import { Blob as NodeBlob } from 'node:buffer';
import { FirebaseError } from 'firebase/app';
import { ref } from 'firebase/storage';
import { expect, test, vi } from 'vitest';
import { signedInAs } from '@/tests/support/signedInPage';

vi.stubGlobal('Blob', NodeBlob); // Node's requests send no other
signedInAs('seafarer');

test('an upload ends when the sign-in cannot be renewed, and the next one arrives', async () => {
  const { auth } = await import('./auth');
  const { storage } = await import('./storage');
  const { uploadWithRetry } = await import('./uploadWithRetry');
  const target = ref(storage, 'profile_photos/seafarer_1.webp');
  const photo = new Blob(['photo'], { type: 'image/webp' });
  const upload = () => uploadWithRetry(target, photo, undefined, 1);

  const lost = new FirebaseError('auth/network-request-failed', 'lost');
  const renewal = vi.spyOn(auth.currentUser!, 'getIdToken').mockRejectedValue(lost);
  await expect(upload()).rejects.toBe(lost);
  renewal.mockRestore();
  expect(await upload()).toContain('seafarer_1.webp');
});
