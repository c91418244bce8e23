export { NewsBookmarksScreen as default } from '@/components/news/bookmarks/NewsBookmarksScreen';
