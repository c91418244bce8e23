/*
 * Shows a button that signs the user out and leaves the registration untouched, unlike cancelling
 * it.
 */
import { LogOut } from 'lucide-react';
import { useBusy } from '@/components/core/useBusy';
import { useSignOutToLogin } from '@/components/core/useSignOutToLogin';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';

/** For a registration that waits for its owner as it is. */
export function SignOut() {
  const signOut = useSignOutToLogin();
  // Signing out goes through `run`, whose `busy` marks the button meanwhile.
  const { busy, run } = useBusy();
  return (
    <Button
      size="lg"
      tone="plain"
      icon={LogOut}
      busy={busy}
      onClick={() => run(signOut)}
      className="mt-6 w-full"
    >
      {tx('Çıkış Yap')}
    </Button>
  );
}
