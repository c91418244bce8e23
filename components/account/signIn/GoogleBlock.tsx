/*
 * Offers Google as a way in, with wording that follows the mode, and keeps no state: a press goes
 * straight to `onPress`. It doesn't place itself; `SignInFields` puts it before or after the form.
 */
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { isDesktopShell } from '@/services/desktop/keldoDesktop';
import { Divider } from './Divider';
import { GoogleLogo } from './GoogleLogo';
import type { Mode } from './signInForm';

type GoogleBlockProps = { mode: Mode; busy: boolean; onPress: () => void };

/** Above the registration form or beneath the sign-in. The desktop program cannot open Google's window. */
export function GoogleBlock({ mode, busy, onPress }: GoogleBlockProps) {
  // Leaves before the divider too, so that no "veya" is left standing without a button.
  if (isDesktopShell()) return null;
  // Picks the divider's text, the button's label and whether the hint about the form below
  // appears.
  const isRegistration = mode === 'register';
  return (
    <>
      <Divider>{tx(isRegistration ? 'hızlı kayıt' : 'veya')}</Divider>
      <Pressable
        busy={busy}
        onClick={onPress}
        className={`press flex min-h-14 w-full items-center justify-center gap-3 rounded-2xl border border-slate-300 bg-white px-4 text-body font-semibold text-slate-900 hover:bg-slate-50 ${busy ? 'cursor-progress opacity-70' : ''}`}
      >
        <GoogleLogo />
        {tx(busy ? 'Yükleniyor...' : isRegistration ? 'Google ile Kayıt Ol' : 'Google ile Devam Et')}
      </Pressable>
      {isRegistration && (
        <p className="-mt-2 text-center text-section font-normal text-ink-sub">
          {tx('veya aşağıdaki formu doldur')}
        </p>
      )}
    </>
  );
}
