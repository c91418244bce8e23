import { ComingSoon } from '@/components/core/ComingSoon';

export default function ChessNewChallenge() {
  return <ComingSoon title="Yeni Meydan Okuma" />;
}
