export { FriendsScreen as default } from '@/components/messaging/friends/FriendsScreen';
