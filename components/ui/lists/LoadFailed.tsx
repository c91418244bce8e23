import { CloudOff, WifiOff } from 'lucide-react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { tx } from '@/i18n/tx';
import { useOnline } from './useOnline';

type LoadFailedProps = {
  /** What could not be loaded, as a sentence. */
  title?: string;
  /** The next try is under way. */
  busy?: boolean;
  onRetry?: () => void;
  /** Nothing else stands on the page. */
  isPage?: boolean;
};

/** In the place of a list that did not come. It tries again by itself when the connection is back. */
export function LoadFailed({ title = tx('Bilgiler yüklenemedi.'), busy, onRetry, isPage }: LoadFailedProps) {
  const isOnline = useOnline();
  const retry = useEffectEvent(() => onRetry?.());
  const wasOnline = useRef(isOnline);
  useEffect(() => {
    if (isOnline && !wasOnline.current) retry();
    wasOnline.current = isOnline;
  }, [isOnline]);
  return (
    <EmptyState
      isPage={isPage}
      drawing={<IconTile icon={isOnline ? CloudOff : WifiOff} tone="neutral" size="lg" round />}
      title={isOnline ? title : tx('İnternet bağlantısı yok')}
      description={
        isOnline
          ? tx('Bağlantınızı kontrol edip yeniden deneyin.')
          : tx('Bağlantı gelince kendiliğinden yüklenir.')
      }
      action={
        isOnline &&
        onRetry && (
          <Button tone="soft" busy={busy} onClick={onRetry}>
            {tx('Tekrar Dene')}
          </Button>
        )
      }
    />
  );
}
