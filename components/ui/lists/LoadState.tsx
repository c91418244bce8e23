import { WifiOff } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { FurtherPages, LoadedList } from '@/utils/loading';
import { LoadFailed } from './LoadFailed';
import { RenewalFailed } from './RenewalFailed';
import { useIntersection } from './useIntersection';
import { useOnline } from './useOnline';
import { useScrollPlace } from './useScrollPlace';

type LoadStateProps = {
  /** As `useLive` or `useLoaded` give it; a search or filter replaces its `items`. */
  list: LoadedList<unknown>;
  /** Where that is not told by the list's items. */
  isEmpty?: boolean;
  /** Says what could not be loaded. */
  failure?: string;
  /** The shape of what comes: `ListSkeleton`, `CardSkeleton`. */
  skeleton: ReactNode;
  /** Says over the skeleton what is being done. */
  note?: string;
  /** An `EmptyState`: shows only once the backend has said that there is nothing, also further back. */
  empty: ReactNode;
  children: ReactNode;
};

/**
 * What a list shows before, without and instead of its rows. What shows stays, whatever becomes of the next load. Older
 * pages come by themselves before the reader gets to the end.
 */
export function LoadState({
  list: { items, status, reload, more },
  isEmpty = items.length === 0,
  failure,
  skeleton,
  note,
  empty,
  children,
}: LoadStateProps) {
  if (!isEmpty)
    return (
      <>
        {status === 'failed' && <RenewalFailed title={failure} onRetry={reload} />}
        {children}
        {more && <ListEnd more={more} failure={failure} />}
      </>
    );
  if (status === 'failed') return <LoadFailed title={failure} onRetry={reload} />;
  if (status === 'loading') return <Coming note={note}>{skeleton}</Coming>;
  if (!more) return empty;
  return (
    <>
      {more.status !== 'failed' && <Coming note={note}>{skeleton}</Coming>}
      <ListEnd more={more} failure={failure} />
    </>
  );
}

function ListEnd({ more, failure }: { more: FurtherPages; failure?: string }) {
  const place = useRef<HTMLDivElement>(null);
  const { scroller } = useScrollPlace(place);
  useIntersection(place, scroller, (isNear) => isNear && more.status === 'ready' && more.load(), {
    margin: '0px 0px 100% 0px',
    again: more.status,
  });
  return (
    <div ref={place} className="mt-4">
      {more.status === 'failed' ? (
        <RenewalFailed title={failure} onRetry={more.load} />
      ) : (
        <Spinner className="mx-auto size-7 text-accent-ink" />
      )}
    </div>
  );
}

/** What stands in for content on its way; without a connection it says so. */
export function Coming({ note, children }: { note?: string; children: ReactNode }) {
  const isOnline = useOnline();
  const text = isOnline ? note : tx('İnternet bağlantısı yok');
  return (
    <div className="relative">
      <div aria-hidden className="mask-b-from-40% max-h-160 overflow-hidden">
        {children}
      </div>
      {/* In the midst of a short list, near the top of a long one. */}
      <div className="absolute inset-x-0 top-0 grid h-full max-h-75 place-items-center">
        <p
          role="status"
          data-offline={!isOnline || undefined}
          className={
            text
              ? 'flex items-center gap-3 rounded-3xl bg-card px-5 py-3 font-semibold text-ink text-sm shadow-panel transition-opacity delay-300 duration-240 starting:opacity-0'
              : 'sr-only'
          }
        >
          {isOnline ? (
            text && <Spinner className="size-5 text-accent-ink" />
          ) : (
            <WifiOff aria-hidden className="size-5 shrink-0 text-warn" />
          )}
          {text ?? tx('Yükleniyor...')}
        </p>
      </div>
    </div>
  );
}
