import { ComingSoon } from '@/components/core/ComingSoon';

export default function Iletisim() {
  return <ComingSoon title="İletişim" />;
}
