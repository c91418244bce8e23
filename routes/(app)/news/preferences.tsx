export { NewsPreferencesScreen as default } from '@/components/news/NewsPreferencesScreen';
