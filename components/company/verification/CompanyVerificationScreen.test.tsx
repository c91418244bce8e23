/*
 * Renders the verification screen for a signed-in user whose account document failed to load, and
 * checks that it offers another try instead of the waiting text.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthDataContext, AuthUserContext } from '@/components/core/useAuth';
import type { SessionUser } from '@/services/account/accountDocument';
import { CompanyVerificationScreen } from './CompanyVerificationScreen';

test('whose account cannot be read may try again, and does not wait for ever', () => {
  render(
    <AuthUserContext value={{ uid: 'pruva' } as SessionUser}>
      <AuthDataContext value={{ userData: null, loading: false, authError: 'listener_error' }}>
        <CompanyVerificationScreen />
      </AuthDataContext>
    </AuthUserContext>,
  );
  expect(screen.getByRole('button', { name: 'Tekrar Dene' })).toBeTruthy();
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('Yetkilendirme kontrol ediliyor...')).toBeNull();
});
