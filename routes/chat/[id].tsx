export { ChatRoomScreen as default } from '@/components/messaging/room/ChatRoomScreen';
