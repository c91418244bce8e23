import { db } from '../../shared/backend';

/** News that people may read, newest first. */
export const publishedNews = () =>
  db
    .collection('news')
    .where('active', '==', true)
    .where('hasAnalysis', '==', true)
    .orderBy('publishedAt', 'desc');
