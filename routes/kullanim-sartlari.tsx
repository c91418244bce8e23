import { ComingSoon } from '@/components/core/ComingSoon';

export default function KullanimSartlari() {
  return <ComingSoon title="Kullanım Şartları" />;
}
