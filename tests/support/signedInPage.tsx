import { signInWithEmailAndPassword, signOut } from 'firebase/auth';
import type { ReactNode } from 'react';
import { afterAll, beforeAll } from 'vitest';
import { Router, RouterContext } from '@/router';
import { type LocalBackend, PASSWORD } from './localBackend';
import { addressOf, functionsAwake, type Person, startWithPeople } from './people';

/** The surroundings of a screen, with a real sign-in on a local backend. One for each test file. */
export async function openPage(backend: LocalBackend) {
  globalThis.keldoBackend = `127.0.0.1:${backend.port}`;
  const { firebaseConfig, localBackend, parseLocalBackend } = await import('@/services/settings');
  // What the test imports may have read them before; the backend's client reads them when it is loaded.
  Object.assign(localBackend!, parseLocalBackend(globalThis.keldoBackend));
  firebaseConfig.databaseURL = `${localBackend!.url}?ns=${firebaseConfig.projectId}`;
  const { AuthProvider } = await import('@/components/core/AuthProvider');
  const { auth } = await import('@/services/backend/auth');
  const router = new Router('/(app)', false);
  return {
    wrap: (children: ReactNode) => (
      <RouterContext value={router}>
        <AuthProvider>{children}</AuthProvider>
      </RouterContext>
    ),
    signIn: (person: Person) => signInWithEmailAndPassword(auth, addressOf(person), PASSWORD),
    signOut: () => signOut(auth),
  };
}

/** For a whole file: the page of somebody who is signed in on a backend of its own. The answered function gives that. */
export function signedInAs(person: Person) {
  let backend: LocalBackend;
  beforeAll(async () => {
    backend = await startWithPeople();
    await functionsAwake(backend.admin);
    await (await openPage(backend)).signIn(person);
  }, 60_000);
  afterAll(() => backend?.stop());
  return () => backend;
}
