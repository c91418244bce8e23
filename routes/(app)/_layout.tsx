export { SeafarerArea as default } from '@/components/frame/SeafarerArea';
