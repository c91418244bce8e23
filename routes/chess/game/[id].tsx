import { ComingSoon } from '@/components/core/ComingSoon';

export default function ChessGameId() {
  return <ComingSoon title="Satranç Oyunu" />;
}
