/*
 * Checks what `useCancelRegistration` does when the account cannot be deleted: the user is told
 * how to go on, signed out and led to the login screen.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { AuthActionsContext } from '@/components/core/useAuth';
import { Router, RouterContext } from '@/router';
import { useCancelRegistration } from './useCancelRegistration';

/**
 * `vi.mock` is moved above the imports, so its factory needs a variable that `vi.hoisted` creates
 * just as early.
 */
const removeRegistration = vi.hoisted(() => vi.fn());
vi.mock('@/services/company/registration', () => ({ removeRegistration }));

const Cancel = ({ stop }: { stop: () => void }) => {
  const { cancel } = useCancelRegistration('pruva', stop);
  return (
    <button type="button" onClick={() => cancel()}>
      İptal
    </button>
  );
};

test('an account that cannot be deleted yet is signed out and told what to do', async () => {
  const alert = vi.spyOn(globalThis, 'alert').mockImplementation(() => {});
  // `remove` catches this rejection itself, so signing out and the move to the login screen still
  // follow.
  removeRegistration.mockRejectedValue(new Error('functions/failed-precondition'));
  const router = new Router('/verification', false);
  const [signOut, stop] = [vi.fn(), vi.fn()];
  render(
    <RouterContext value={router}>
      <AuthActionsContext value={{ signOut }}>
        <Cancel stop={stop} />
      </AuthActionsContext>
    </RouterContext>,
  );
  await userEvent.click(screen.getByRole('button'));
  await waitFor(() => expect(router.current.match.pathname).toBe('/login'));
  // Comparing the whole call list also proves that the general error box did not appear.
  expect(alert.mock.calls).toEqual([[expect.stringContaining('tekrar giriş yapın, ardından iptal edin.')]]);
  expect([stop, signOut].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
