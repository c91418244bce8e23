import { ComingSoon } from '@/components/core/ComingSoon';

export default function Chats() {
  return <ComingSoon title="Mesajlar" feedback="seafarer-chats" />;
}
