export { SeafarerChatsScreen as default } from '@/components/messaging/inbox/SeafarerChatsScreen';
