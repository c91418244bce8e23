import { ComingSoon } from '@/components/core/ComingSoon';

export default function ChessTournamentCreate() {
  return <ComingSoon title="Turnuva Oluştur" />;
}
