import { execFileSync } from 'node:child_process';
import { expect, it } from 'vitest';
import { LocalBackend } from '../support/localBackend';
import { leaveMessage } from './cases/contact';

it('rules written for a hosted project take the photos that lie there, and no others', async () => {
  const env = { ...process.env, VITE_KELDO_STORAGE_BUCKET: 'keldo.firebasestorage.app' };
  execFileSync(process.execPath, ['build/hostedRules.mjs'], { env });
  const backend = await LocalBackend.start({}, ['--firestore-rules', 'build/firestore.rules']);
  try {
    const { db } = backend.visit();
    const withPhotoAt = (server: string, bucket: string) =>
      leaveMessage({ imageUrl: `${server}/v0/b/${bucket}/o/contact_images%2F1_a.jpg?alt=media&token=t` })(db);
    const hosted = 'https://firebasestorage.googleapis.com';
    await withPhotoAt(hosted, 'keldo.firebasestorage.app');
    const refused = { code: 'permission-denied' };
    await expect(withPhotoAt(hosted, 'keldoxfirebasestorage.app')).rejects.toMatchObject(refused);
    await expect(withPhotoAt('http://127.0.0.1:9199', 'demo-keldo.appspot.com')).rejects.toMatchObject(
      refused,
    );
  } finally {
    await backend.stop();
  }
});
