export { NewsArticleScreen as default } from '@/components/news/article/NewsArticleScreen';
