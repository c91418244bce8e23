export { CompanyChatsScreen as default } from '@/components/messaging/inbox/CompanyChatsScreen';
