export { DataNoticePage as default } from '@/components/website/legal/DataNoticePage';
