import { useMemo, useState } from 'react';
import { useOwner } from '@/components/core/useAuth';
import { useBusy } from '@/components/core/useBusy';
import { showNotice } from '@/components/ui/notices';
import { useLive } from '@/services/backend/useLive';
import { newsBookmarksSource } from '@/services/news/newsBookmarksFeed';
import { toggleNewsBookmark } from '@/services/news/newsCalls';

/** The articles that the signed-in reader keeps, live. The backend alone changes them, one at a time. */
export function useNewsBookmarks() {
  const uid = useOwner();
  const bookmarks = useLive(newsBookmarksSource, uid);
  const ids = useMemo(() => new Set(bookmarks.items.map(({ id }) => id)), [bookmarks.items]);
  const [togglingId, setTogglingId] = useState<string | null>(null);
  const { run } = useBusy();
  const toggleBookmark = async (newsId: string) => {
    if (!uid) return;
    await run(async () => {
      setTogglingId(newsId);
      // The list shows what the backend has.
      await toggleNewsBookmark(newsId).catch(() =>
        showNotice('Değişiklik kaydedilemedi. İnternet bağlantını kontrol et.', { tone: 'danger' }),
      );
      setTogglingId(null);
    });
  };
  return {
    bookmarks,
    isBookmarked: (newsId: string) => ids.has(newsId),
    toggleBookmark,
    togglingId,
  };
}
