import { WifiOff } from 'lucide-react';
import type { ReactNode } from 'react';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { LoadFailed } from './LoadFailed';
import { useOnline } from './useOnline';

type LoadStateProps = {
  /** There is nothing to show. What shows stays, whatever becomes of the next load. */
  isEmpty: boolean;
  loading: boolean;
  failed?: boolean;
  /** Says what could not be loaded. */
  failure?: string;
  onRetry?: () => void;
  /** The shape of what comes: `ListSkeleton`, `CardSkeleton`. */
  skeleton: ReactNode;
  /** Says over the skeleton what is being done. */
  note?: string;
  /** An `EmptyState`. */
  empty: ReactNode;
  children: ReactNode;
};

/** What a list shows before, without and instead of its rows. */
export function LoadState({
  isEmpty,
  loading,
  failed,
  failure,
  onRetry,
  skeleton,
  note,
  empty,
  children,
}: LoadStateProps) {
  if (!isEmpty) return children;
  if (failed) return <LoadFailed title={failure} busy={loading} onRetry={onRetry} />;
  return loading ? <Loading note={note}>{skeleton}</Loading> : empty;
}

function Loading({ note, children }: { note?: string; children: ReactNode }) {
  const isOnline = useOnline();
  const text = isOnline ? note : tx('İnternet bağlantısı yok');
  return (
    <div className="relative">
      <div aria-hidden className="mask-b-from-40% max-h-160 overflow-hidden">
        {children}
      </div>
      <p
        role="status"
        className={
          text
            ? 'absolute inset-x-0 top-30 mx-auto flex w-fit items-center gap-3 rounded-3xl bg-card px-5 py-3 font-semibold text-ink text-sm shadow-panel transition-opacity delay-300 duration-240 starting:opacity-0'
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
  );
}
