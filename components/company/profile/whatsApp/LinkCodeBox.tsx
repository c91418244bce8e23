/*
 * Offers a button that fetches a link code, then shows the code in its place with a countdown.
 * Whether `link` is set decides between the two views: when the countdown reaches zero,
 * `ShownCode` calls `onExpire`, which clears `link` and brings the button back. Failures are not
 * drawn here but handed to the parent through `onError`.
 */
import { Check, Copy, Plus } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useBusy } from '@/components/core/useBusy';
import { useCopiedMark } from '@/components/core/useCopiedMark';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { LinkCode } from '@/services/company/whatsAppLink';
import { failureText } from '@/services/logging/failureText';
import { playTime } from '@/utils/text/playTime';

const COPIED_FOR = 2000;

/** Hands out the code that a phone sends to be linked, for as long as it is valid. */
export function LinkCodeBox({ onError }: { onError: (message: string) => void }) {
  const { busy, run } = useBusy();
  const [link, setLink] = useState<LinkCode>();

  const askForCode = () =>
    run(async () => {
      // Takes down the message of an earlier failure before the new attempt.
      onError('');
      try {
        const service = await import('@/services/company/whatsAppLinks');
        const given = await service.createWhatsAppLinkCode();
        // Only a reply that carries a code switches the view; otherwise the button stays for
        // another press.
        if (given.code) setLink(given);
      } catch (error) {
        onError(failureText(error, tx('Kod üretilemedi. Lütfen tekrar deneyin.')));
      }
    });
  // Keyed by the code, so a different code starts with its own countdown and without the copied
  // mark of the last one.
  if (link) return <ShownCode key={link.code} {...link} onExpire={() => setLink(undefined)} />;
  return (
    <Button tone="soft" icon={Plus} busy={busy} onClick={askForCode} className="w-full">
      {tx(busy ? 'Kod üretiliyor...' : 'Bağlantı Kodu Al')}
    </Button>
  );
}

/**
 * Whole seconds, rounded down and never negative: 1999 ms left give 1, 999 ms give 0, and a time
 * gone by gives 0. A code therefore leaves the screen up to a second before it really ends.
 */
const secondsUntil = (time: number) => Math.max(0, Math.floor((time - Date.now()) / 1000));

function ShownCode({ code, expiresAtMs, onExpire }: LinkCode & { onExpire: () => void }) {
  const [isCopied, markCopied] = useCopiedMark(COPIED_FOR);
  // Computed on the first render already, so the right time shows before the first tick.
  const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(expiresAtMs));
  useEffect(() => {
    // Reads the clock at each tick instead of subtracting one, so ticks that a background tab
    // delays or drops do not make the countdown wrong.
    const timer = setInterval(() => setSecondsLeft(secondsUntil(expiresAtMs)), 1000);
    return () => clearInterval(timer);
  }, [expiresAtMs]);
  useEffect(() => {
    // An `expiresAtMs` of 0 does not count as expired here; such a code stays up with its
    // countdown at zero.
    if (expiresAtMs && secondsLeft === 0) onExpire();
  }, [expiresAtMs, secondsLeft, onExpire]);
  // Where the browser offers no clipboard, `?.` skips the whole chain. A refused write is
  // swallowed, and the mark appears only after a successful one; the code can still be selected by
  // hand.
  const copy = () => navigator.clipboard?.writeText(code).then(markCopied, () => {});
  return (
    <div className="rounded-xl border border-ok-line bg-ok-soft p-4 text-center">
      <p className="font-medium text-section">{tx("Bu kodu WhatsApp'tan Keldo numarasına gönderin")}</p>
      <b className="mt-1 block select-text pl-1.5 font-extrabold text-h2 text-ok tabular-nums tracking-[6px]">
        {code}
      </b>
      <div className="mt-2 flex flex-wrap items-center justify-center gap-3">
        <Button size="sm" tone="plain" icon={isCopied ? Check : Copy} onClick={copy}>
          {tx(isCopied ? 'Kopyalandı' : 'Kopyala')}
        </Button>
        <span role="timer" className="font-normal text-ink-sub text-section tabular-nums">
          {tx('Geçerlilik süresi: {mmss}', { mmss: playTime(secondsLeft) })}
        </span>
      </div>
    </div>
  );
}
