import { CloudOff } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Notice } from '@/components/ui/Notice';
import { tx } from '@/i18n/tx';
import { useOnline } from './useOnline';

type RenewalFailedProps = { title?: string; onRetry?: () => void };

/** Above a list that could not be renewed. Without a connection nobody needs it: every screen says so then. */
export function RenewalFailed({ title = tx('Bilgiler yüklenemedi.'), onRetry }: RenewalFailedProps) {
  const isOnline = useOnline();
  return (
    isOnline && (
      <div role="status" className="mb-4">
        <Notice icon={CloudOff} tone="warn">
          <div className="flex flex-wrap items-center justify-between gap-x-4 gap-y-2">
            {title}
            {onRetry && (
              <Button tone="soft" size="sm" onClick={onRetry}>
                {tx('Tekrar Dene')}
              </Button>
            )}
          </div>
        </Notice>
      </div>
    )
  );
}
