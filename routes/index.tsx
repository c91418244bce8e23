export { EntryScreen as default } from '@/components/frame/EntryScreen';
