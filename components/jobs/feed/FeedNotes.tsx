/*
 * Chooses which hints stand above the posts, from the state of the feed and its search. Hints on
 * the connection and those on search results exclude each other.
 */
import { Info } from 'lucide-react';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { RenewalFailed } from '@/components/ui/lists/RenewalFailed';
import { MOST_RESULTS } from '@/services/jobs/JobFeed';
import type { JobFeedView } from './useJobFeed';

/** What the list leaves out, told above it. */
export function FeedNotes({ view }: { view: JobFeedView }) {
  const { search, ownRank, settings, jobs, visible, failed, refreshing, refresh } = view;
  // Posts are in sight without a search, or despite a failed one. The retry is held back while a
  // refresh is already running.
  if (visible.length > 0 && (search === null || failed))
    return (
      <>
        <OfflineNote className="mt-3">Yeni ilanlar, arama ve filtreler için bağlantı gerekiyor.</OfflineNote>
        {failed && !refreshing && (
          <div className="mt-3 -mb-4">
            <RenewalFailed title="İlanlar yüklenemedi." onRetry={refresh} />
          </div>
        )}
      </>
    );
  // Nothing is in sight here, so there is no list to explain. Past this line a search has worked,
  // and both notes below may show together.
  if (search === null || failed) return null;
  return (
    <>
      {ownRank && settings.suitsMe && (
        <Note text="Arama tüm ilanlarda yapılıyor — “Bana Uygun” filtresi bu sırada uygulanmaz." />
      )}
      {jobs.length >= MOST_RESULTS && (
        <Note
          text={`En alakalı ${MOST_RESULTS} sonuç gösteriliyor. Aramanızı daraltmak için filtre ekleyebilirsiniz.`}
        />
      )}
    </>
  );
}

const Note = ({ text }: { text: string }) => (
  <p className="mt-3 flex gap-2 text-ink-sub text-section font-medium">
    <Info aria-hidden className="mt-0.5 size-4 shrink-0" />
    {text}
  </p>
);
