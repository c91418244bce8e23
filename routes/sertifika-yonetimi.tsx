import { ComingSoon } from '@/components/core/ComingSoon';

export default function SertifikaYonetimi() {
  return <ComingSoon title="Sertifika Yönetimi" />;
}
