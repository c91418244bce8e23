/*
 * Loads the same waiting application as its seafarer and as a company, with an unsent draft on the
 * device. Only the seafarer may get the draft back.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AuthDataContext, AuthUserContext } from '@/components/core/useAuth';
import type { Profile, SessionUser } from '@/services/account/accountDocument';
import type { Role } from '@/services/account/accountFields';
import { writeDraft } from '@/services/applications/interviewDraft';
import { useInterview } from './useInterview';

vi.mock('@/services/applications/writtenInterview', () => ({
  readApplication: async () => ({ id: 'a1', status: 'async_interview', candidateUid: 'deniz' }),
}));

// The account, its role and the answers it should see.
test.each([
  ['deniz', 'candidate', { q_0: 'Henüz bitmedi' }],
  ['pruva', 'company', {}],
] as [string, Role, object][])(
  'unsent answers are for their writer alone: %s',
  async (uid, role, answers) => {
    // Written in both cases, so the company's empty result comes from the check of the reader and
    // not from a missing draft.
    writeDraft('a1', { q_0: 'Henüz bitmedi' });
    const userData: Profile = { uid, role, providerData: [] };
    const { result } = renderHook(() => useInterview('a1'), {
      wrapper: ({ children }) => (
        <AuthUserContext value={{ uid } as SessionUser}>
          <AuthDataContext value={{ userData, loading: false, authError: null }}>{children}</AuthDataContext>
        </AuthUserContext>
      ),
    });
    // The answers are empty before loading too; without this wait the company's case would pass
    // too early.
    await waitFor(() => expect(result.current.application).toBeTruthy());
    expect(result.current.answers).toEqual(answers);
  },
);
