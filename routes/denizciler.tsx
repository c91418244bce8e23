export { SeafarersPage as default } from '@/components/website/seafarers/SeafarersPage';
