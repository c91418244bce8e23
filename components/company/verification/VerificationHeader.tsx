/*
 * Draws the heading above the verification screen, with a countdown beside the shield when
 * `secondsLeft` is given. The test is against `undefined` and not for truth, so a countdown that
 * has reached 0 still shows as 0:00.
 */
import { ShieldCheck, Timer } from 'lucide-react';
import { tx } from '@/i18n/tx';

/**
 * Minutes do not roll over into hours, and seconds get two digits: 125 gives 2:05, 3600 gives
 * 60:00. It needs whole seconds, not below zero.
 */
const clockText = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** `secondsLeft` only while a new registration may run out. */
export const VerificationHeader = ({ secondsLeft }: { secondsLeft: number | undefined }) => (
  <header className="mx-auto mb-6 max-w-160 text-center text-white md:mb-8">
    <p className="flex items-center justify-center gap-3">
      <ShieldCheck aria-hidden className="size-10" strokeWidth={1.5} />
      {secondsLeft !== undefined && (
        <span
          role="timer"
          className="inline-flex min-h-10 items-center gap-2 rounded-full bg-white px-4 font-bold text-h4 text-sky-900 tabular-nums"
        >
          <Timer aria-hidden className="size-5" />
          {clockText(secondsLeft)}
        </span>
      )}
    </p>
    <h1 className="mt-4 font-extrabold text-h2 md:text-h1">{tx('Şirket Doğrulaması')}</h1>
    <p className="mt-2 text-balance text-[15px]/6 md:text-body">
      {tx(
        'Keldo ekosistemine katılmak ve denizcilik operasyonlarınızı yönetmek için şirketinizin yasal belgelerini yükleyerek doğrulanması gerekmektedir.',
      )}
    </p>
  </header>
);
