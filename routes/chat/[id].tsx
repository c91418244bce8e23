import { ComingSoon } from '@/components/core/ComingSoon';

export default function ChatId() {
  return <ComingSoon title="Sohbet" />;
}
