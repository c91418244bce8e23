export { ForYouScreen as default } from '@/components/news/feed/ForYouScreen';
