import { invalid, isPathSegment } from '../shared/input';

export function readNewsId(data: unknown): string {
  const { newsId } = (data ?? {}) as Record<string, unknown>;
  if (!isPathSegment(newsId)) throw invalid('Haber bulunamadı.');
  return newsId;
}
