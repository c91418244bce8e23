/*
 * Picks a few other articles of the same category from the news already loaded, without asking the
 * backend, and opens one in place of the current article. That way, going back does not lead
 * through each article read.
 */
import { NewsCompactCard } from '@/components/news/NewsCompactCard';
import { useRouter } from '@/router';
import type { NewsItem } from '@/services/news/newsItem';
import type { Article } from './useArticle';

const MOST = 3;

export function SimilarNews({ article, news }: { article: Article; news: readonly NewsItem[] }) {
  const router = useRouter();
  // Only an explicit false hides an item; a missing active counts as active. The cut comes after
  // the filter, so unfit items take no places.
  const similar = news
    .filter(
      ({ id, category, active, title }) =>
        id && id !== article.id && category === article.category && active !== false && title?.trim(),
    )
    .slice(0, MOST);
  if (similar.length === 0) return null;
  return (
    <section>
      <h2 className="text-h4">Benzer Haberler</h2>
      <ul className="mt-3 space-y-3">
        {similar.map((item) => (
          <li key={item.id}>
            <NewsCompactCard
              item={item}
              onPress={({ id }) => router.replace(`/news/${encodeURIComponent(id)}`)}
            />
          </li>
        ))}
      </ul>
    </section>
  );
}
