import { ComingSoon } from '@/components/core/ComingSoon';

export default function AiSeffaflik() {
  return <ComingSoon title="Yapay Zeka Şeffaflığı" />;
}
