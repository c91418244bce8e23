import { RefreshCw, Sparkles } from 'lucide-react';
import { useCallback, useRef } from 'react';
import { NewsCards } from '@/components/news/NewsCards';
import { NewsSkeleton } from '@/components/news/NewsSkeleton';
import { Badge } from '@/components/ui/Badge';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { PageHeader } from '@/components/ui/PageHeader';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { useRouter } from '@/router';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import type { NewsItem } from '@/services/news/newsItem';
import { usePersonalizedFeed } from './usePersonalizedFeed';

/** Here nothing is marked as read. */
const NONE: ReadonlySet<string> = new Set();

/** The news that matter most to this reader. */
export function ForYouScreen() {
  const { feed, loading, refreshing, error, refresh } = usePersonalizedFeed();
  const { isOnline } = useNetworkStatus();
  const router = useRouter();
  const scroller = useRef<HTMLDivElement>(null);
  const open = useCallback(({ id }: NewsItem) => router.push(`/news/${encodeURIComponent(id)}`), [router]);
  return (
    <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col bg-canvas text-ink">
      <div aria-hidden className="sky-wash absolute inset-x-0 top-0 -z-10 h-65" />
      <PullToRefresh className="flex-1" scroller={scroller} refreshing={refreshing} onRefresh={refresh}>
        <div className="mx-auto flex min-h-full max-w-[1280px] flex-col px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8">
          <PageHeader
            title="Sana Özel"
            icon={Sparkles}
            back="/news"
            actions={!isOnline && <Badge tone="warn">Çevrimdışı</Badge>}
          />
          <div className="mt-5 flex flex-1 flex-col lg:mt-6">
            {feed.length > 0 ? (
              <NewsCards items={feed} readIds={NONE} onOpen={open} />
            ) : loading ? (
              <NewsSkeleton />
            ) : (
              <NothingForYou failed={error !== null} busy={refreshing} onRetry={refresh} />
            )}
          </div>
        </div>
      </PullToRefresh>
    </main>
  );
}

const NothingForYou = ({
  failed,
  busy,
  onRetry,
}: {
  failed: boolean;
  busy: boolean;
  onRetry: () => void;
}) => (
  <EmptyState
    drawing={<IconTile icon={Sparkles} size="lg" round />}
    title={failed ? 'Bağlantı Hatası' : 'Henüz Kişiselleşmedi'}
    description={
      failed
        ? 'İnternet bağlantınızı kontrol edip tekrar deneyin.'
        : 'Birkaç haber oku, sana özel akışın şekillensin. İlk başta en popüler haberleri gösteriyoruz.'
    }
    action={
      failed && (
        <Button tone="soft" icon={RefreshCw} busy={busy} onClick={onRetry}>
          Tekrar Dene
        </Button>
      )
    }
  />
);
