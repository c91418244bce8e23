/*
 * Follows analytics events through a series of sign-ins and sign-outs, with Firebase replaced by a
 * list of sent event names. Cookies count as accepted throughout, so only the account decides. The
 * steps share one mounted hook and build on each other: an event logged in one step may be sent or
 * dropped in a later one.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { AuthDataContext, AuthUserContext } from '@/components/core/useAuth';
import { Router, RouterContext } from '@/router';
import type { Profile, SessionUser } from '@/services/account/accountDocument';
import { logEvent } from '@/services/backend/analytics';
import { useConsentedAnalytics } from './useConsentedAnalytics';

/**
 * Mock factories are lifted above the imports, so the list they push to has to be hoisted with
 * them.
 */
const sent = vi.hoisted(() => [] as string[]);
vi.mock('@/services/settings', async (original) => ({
  ...(await original<object>()),
  firebaseConfig: { measurementId: 'G-1' },
}));
vi.mock('@/services/backend/app', () => ({ app: {} }));
vi.mock('firebase/analytics', () => ({
  isSupported: async () => true,
  getAnalytics: () => ({}),
  setAnalyticsCollectionEnabled: () => {},
  logEvent: (_analytics: object, eventName: string) => sent.push(eventName),
}));

test('events leave the page only with the account that caused them and agreed', async () => {
  let account: { uid: string; analyticsConsent?: boolean } | null = null;
  const router = new Router('/(app)', false);
  // Reads `account` anew on each render. Without the `analyticsConsent` key, somebody is signed in
  // but `userData` is still null.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RouterContext value={router}>
      <AuthUserContext value={account && ({ uid: account.uid } as SessionUser)}>
        <AuthDataContext
          value={{
            userData: account && 'analyticsConsent' in account ? (account as Profile) : null,
            loading: false,
            authError: null,
          }}
        >
          {children}
        </AuthDataContext>
      </AuthUserContext>
    </RouterContext>
  );
  const { rerender } = renderHook(() => useConsentedAnalytics(true), { wrapper });
  // The 20 ms let the asynchronous start or stop of analytics finish before the next step.
  const show = async (next: typeof account) => {
    account = next;
    rerender();
    await new Promise((done) => setTimeout(done, 20));
  };

  await show({ uid: 'refuses', analyticsConsent: false });
  await logEvent('of the one who refuses');
  await show(null);
  // Logged while nobody is signed in, it waits, and goes out before the first screen view once the
  // next account agrees.
  await logEvent('sign_up');
  await show({ uid: 'agrees' }); // the account document is still on its way
  await show({ uid: 'agrees', analyticsConsent: true });
  expect(sent).toEqual(['sign_up', 'screen_view']);

  await show(null);
  await logEvent('of a guest');
  await show({ uid: 'refuses', analyticsConsent: false });
  expect(sent).toHaveLength(2);
});
