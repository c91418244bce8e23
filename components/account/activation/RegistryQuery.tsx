/*
 * Fills the wait for an answer with a progress bar and a row of status texts. Both run on time
 * alone and measure no real progress; the one outside signal is isDone, which sends the bar from
 * its resting place at 95% to full.
 */
import { useEffect, useState } from 'react';
import { CompassRing } from '@/components/account/signIn/CompassRing';
import { Spinner } from '@/components/ui/Spinner';

const STATUS_TEXTS = [
  'Devlet sunucularına bağlanılıyor...',
  'Ehliyet bilgileri alınıyor...',
  'STCW sertifikaları işleniyor...',
  'Veriler doğrulanıyor...',
];
const STATUS_TIME = 1800;

/** Passes the time until the registry answers; `isDone` fills the bar. */
export function RegistryQuery({ isDone }: { isDone: boolean }) {
  const [at, setAt] = useState(0);
  // The texts change at 1.8, 3.6 and 5.4 seconds, and Math.min then holds the last one however
  // long the answer takes. Clearing the interval on unmount stops the ticking.
  useEffect(() => {
    const last = STATUS_TEXTS.length - 1;
    const timer = setInterval(() => setAt((now) => Math.min(now + 1, last)), STATUS_TIME);
    return () => clearInterval(timer);
  }, []);
  // The key on the text makes React replace the span at each change, which starts its entry
  // animation again.
  return (
    <section className="m-auto flex w-full max-w-80 flex-col items-center py-10 text-center text-white">
      <span className="relative grid size-[100px] place-items-center">
        <CompassRing />
        <span className="grid size-20 place-items-center rounded-full bg-white/15">
          <Spinner className="size-9" />
        </span>
      </span>
      <div className="mt-12 h-2 w-full overflow-hidden rounded-full bg-white/20">
        <div
          className={`h-full rounded-full bg-white transition-[width] starting:w-0 ${isDone ? 'w-full duration-300' : 'w-[95%] duration-7000 ease-out'}`}
        />
      </div>
      <p role="status" className="mt-6 text-h4">
        <span key={at} className="rise block">
          {STATUS_TEXTS[at]}
        </span>
      </p>
      <p className="mt-2 text-sm text-sky-100">Bu işlem birkaç saniye sürebilir...</p>
    </section>
  );
}
