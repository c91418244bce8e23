import { ComingSoon } from '@/components/core/ComingSoon';

export default function ChessTournamentId() {
  return <ComingSoon title="Turnuva" />;
}
