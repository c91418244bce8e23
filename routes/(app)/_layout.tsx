export { SeafarerArea as default } from '@/components/core/SeafarerArea';
