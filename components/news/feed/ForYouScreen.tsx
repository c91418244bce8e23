import { Sparkles } from 'lucide-react';
import { useCallback, useRef } from 'react';
import { NewsCards } from '@/components/news/NewsCards';
import { NewsSkeleton } from '@/components/news/NewsSkeleton';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { LoadState } from '@/components/ui/lists/LoadState';
import { PageHeader } from '@/components/ui/PageHeader';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { SkyWash } from '@/components/ui/SkyWash';
import { useHead, useRouter } from '@/router';
import { useNetworkStatus } from '@/services/backend/useNetworkStatus';
import type { NewsItem } from '@/services/news/newsItem';
import { usePersonalizedFeed } from './usePersonalizedFeed';

/** Here nothing is marked as read. */
const NONE: ReadonlySet<string> = new Set();

/** The news that matter most to this reader. */
export function ForYouScreen() {
  useHead({ title: 'Sana Özel - Keldo' });
  const { list, refreshing } = usePersonalizedFeed();
  const { isOnline } = useNetworkStatus();
  const router = useRouter();
  const scroller = useRef<HTMLDivElement>(null);
  const open = useCallback(({ id }: NewsItem) => router.push(`/news/${encodeURIComponent(id)}`), [router]);
  return (
    <main className="relative isolate mx-(--bleed,0px) flex h-full flex-col bg-canvas text-ink">
      <SkyWash />
      <PullToRefresh className="flex-1" scroller={scroller} refreshing={refreshing} onRefresh={list.reload}>
        <div className="mx-auto flex min-h-full max-w-[1280px] flex-col px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] pb-(--foot,48px) lg:px-8">
          <PageHeader
            title="Sana Özel"
            icon={Sparkles}
            back="/news"
            actions={!isOnline && <Badge tone="warn">Çevrimdışı</Badge>}
          />
          <div className="mt-5 flex flex-1 flex-col lg:mt-6">
            <LoadState
              list={list}
              failure="Haberler yüklenemedi."
              skeleton={<NewsSkeleton />}
              empty={<NothingForYou />}
            >
              <NewsCards items={list.items} readIds={NONE} onOpen={open} />
            </LoadState>
          </div>
        </div>
      </PullToRefresh>
    </main>
  );
}

const NothingForYou = () => (
  <EmptyState
    drawing={<IconTile icon={Sparkles} size="lg" round />}
    title="Henüz Kişiselleşmedi"
    description="Birkaç haber oku, sana özel akışın şekillensin. İlk başta en popüler haberleri gösteriyoruz."
  />
);
