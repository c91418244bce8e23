import { ComingSoon } from '@/components/core/ComingSoon';

export default function Yardim() {
  return <ComingSoon title="Yardım Merkezi" />;
}
