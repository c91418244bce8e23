import { ComingSoon } from '@/components/core/ComingSoon';

export default function Verification() {
  return <ComingSoon title="Şirket Doğrulama" />;
}
