/*
 * Checks that text typed into the profile editor survives when the account changes underneath it.
 * One editor is drawn and then drawn again with altered accounts, so its state has to last through
 * both changes.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import type { Profile } from '@/services/account/accountDocument';
import ProfileEditorModal from './ProfileEditorModal';

const ADA: Profile = { uid: 'ada', role: 'candidate', providerData: [], name: 'Ada Kıyı', bio: 'Eski' };
const nothing = () => {};
const router = new Router('/profile', false);
const editorOf = (account: Profile) => (
  <RouterContext value={router}>
    <AlertProvider>
      <ProfileEditorModal
        open
        onClose={nothing}
        onPhoto={nothing}
        account={account}
        busy={false}
        run={async () => {}}
      />
    </AlertProvider>
  </RouterContext>
);

test('what is being written outlives other changes of the account, a new photo too', async () => {
  const { rerender } = render(editorOf(ADA));
  // The field is awaited, for up to 20 seconds instead of the library's usual one.
  const about = await screen.findByLabelText<HTMLTextAreaElement>('Hakkında', undefined, { timeout: 20_000 });
  fireEvent.change(about, { target: { value: 'Yeni' } });
  // Both new accounts still carry the bio 'Eski', so a field that fell back to the stored value
  // would show that instead of 'Yeni'.
  rerender(editorOf({ ...ADA, hasPendingFeedback: true }));
  expect(about.value).toBe('Yeni');
  rerender(editorOf({ ...ADA, photoURL: 'http://photo' }));
  expect(about.value).toBe('Yeni');
});
