export { EntryScreen as default } from '@/components/core/EntryScreen';
