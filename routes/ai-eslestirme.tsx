import { ComingSoon } from '@/components/core/ComingSoon';

export default function AiEslestirme() {
  return <ComingSoon title="Yapay Zeka ile Eşleştirme" />;
}
