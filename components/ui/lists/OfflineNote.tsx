import { WifiOff } from 'lucide-react';
import type { ReactNode } from 'react';
import { Notice } from '@/components/ui/Notice';
import { useOnline } from './useOnline';

/** Says, only while there is no connection, what needs one here. */
export function OfflineNote({ className, children }: { className?: string; children: ReactNode }) {
  const isOnline = useOnline();
  return (
    !isOnline && (
      <div role="status" className={className}>
        <Notice icon={WifiOff} tone="warn">
          {children}
        </Notice>
      </div>
    )
  );
}
