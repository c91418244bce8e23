import { ComingSoon } from '@/components/core/ComingSoon';

export default function ChatNewDm() {
  return <ComingSoon title="Yeni Mesaj" />;
}
