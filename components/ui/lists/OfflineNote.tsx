/*
 * Renders a warning notice around the caller's text while `useOnline` reports no connection, and
 * nothing otherwise. The status role lets screen readers announce it without taking the focus.
 */
import { WifiOff } from 'lucide-react';
import type { ReactNode } from 'react';
import { Notice } from '@/components/ui/Notice';
import { useOnline } from './useOnline';

type OfflineNoteProps = { title?: string; className?: string; children: ReactNode };

/** Says, only while there is no connection, what needs one here. */
export function OfflineNote({ title, className, children }: OfflineNoteProps) {
  const isOnline = useOnline();
  return (
    !isOnline && (
      <div role="status" className={className}>
        <Notice icon={WifiOff} tone="warn" title={title}>
          {children}
        </Notice>
      </div>
    )
  );
}
