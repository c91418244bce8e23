/*
 * Shows a strip at the top of the window while the backend can't be reached. Going offline reads
 * the age of the cached jobs, which is added to the message when the language is Turkish; other
 * languages get the short text. Once back online the strip stays mounted but slides out of view.
 */
import { WifiOff } from 'lucide-react';
import { useEffect, useState } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { WindowMark } from '@/components/ui/overlays/WindowMark';
import { aktifDil } from '@/i18n/aktifDil';
import { tx } from '@/i18n/tx';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import { formatCacheAge, loadJobsFromCache } from '@/services/jobs/jobListCache';

/**
 * An empty string means that nothing was saved, and the banner then shows its text without an age.
 */
async function readCacheAge() {
  const { savedAt } = await loadJobsFromCache();
  return savedAt === null ? '' : formatCacheAge(savedAt);
}

/** A strip of its own: screens begin beneath it, each with its own colour. */
const GROUND = 'bg-[color-mix(in_srgb,var(--color-amber-500)_14%,var(--canvas))]';

/** Tells that the backend can't be reached, and how old the jobs are that still show. */
export function OfflineBanner() {
  const { isOnline } = useNetworkStatus();
  const [age, setAge] = useState('');
  // Stays true after the first loss of connection, so the label is still there to slide away on
  // return.
  const [wasOffline, setWasOffline] = useState(false);
  // Set during rendering, so the strip appears without an extra empty pass; the second condition
  // keeps this from looping.
  if (!isOnline && !wasOffline) setWasOffline(true);

  useEffect(() => {
    if (isOnline) return;
    // Set by the cleanup, so a read that finishes after reconnecting or unmounting changes
    // nothing.
    let isOver = false;
    const show = (text: string) => {
      if (!isOver) setAge(text);
    };
    // A failed read counts as no age, so the banner still shows and no rejection is left
    // unhandled.
    readCacheAge().then(show, () => show(''));
    return () => {
      isOver = true;
    };
  }, [isOnline]);

  // Someone who has not been offline gets no element at all, not even a hidden status region.
  if (!wasOffline) return null;
  return (
    <div
      role="status"
      className={`pointer-events-none fixed inset-x-0 top-(--title-bar,0px) flex h-[calc(env(safe-area-inset-top)+var(--offline-strip,44px))] items-start justify-center pt-[calc(env(safe-area-inset-top)+8px)] ${isOnline ? '' : GROUND}`}
      style={{ zIndex: LAYERS.offline }}
    >
      {!isOnline && <WindowMark name="offline" />}
      <span
        className={`mx-2 flex items-center gap-1.5 rounded-[20px] bg-amber-500 px-3 py-1.5 font-bold text-[11px]/4 text-amber-950 whitespace-nowrap shadow-md transition-[translate,visibility] starting:-translate-y-16 ${isOnline ? 'invisible -translate-y-16 duration-220 ease-in' : 'duration-280 ease-out'}`}
      >
        <WifiOff aria-hidden size={13} />
        {age && aktifDil() === 'tr' ? (
          <span>
            Çevrimdışı — <span className="cramped:sr-only">Son güncelleme: </span>
            {age}
          </span>
        ) : (
          tx('Çevrimdışı')
        )}
      </span>
    </div>
  );
}
