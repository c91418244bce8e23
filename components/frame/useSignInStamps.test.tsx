/*
 * Walks one mounted hook through sign-in, lost connection, sign-out and another person's sign-in,
 * and expects a stamp only for the two real arrivals.
 */
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { SessionUser } from '@/services/account/accountDocument';
import { useSignInStamps } from './useSignInStamps';

const calls = vi.hoisted(() => [] as string[]);
vi.mock('@/services/account/accountStore', () => ({
  stampSignIn: async (uid: string) => void calls.push(`in ${uid}`),
}));
vi.mock('@/services/logging/logger', () => ({ logActivity: async () => {} }));

test('a lost connection is no sign-in', async () => {
  vi.useFakeTimers();
  const online = (uid: string) => ({ uid }) as SessionUser;
  const offline = { uid: 'ada', isMockOfflineUser: true } as SessionUser;
  const { rerender } = renderHook(useSignInStamps, { initialProps: null as SessionUser | null });
  // Each user stays for two seconds of fake time, because the stamp is delayed and a change of
  // user would cancel one still waiting.
  for (const user of [online('ada'), offline, null, null, online('deniz')]) {
    rerender(user);
    await vi.advanceTimersByTimeAsync(2000);
  }
  expect(calls).toEqual(['in ada', 'in deniz']);
});
