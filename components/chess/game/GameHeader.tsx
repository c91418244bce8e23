import { Eye } from 'lucide-react';
import { memo } from 'react';
import { BackButton } from '@/components/ui/BackButton';
import { Badge } from '@/components/ui/Badge';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';

type GameHeaderProps = { game: ChessGame; watchers: number; spectating: boolean; isOnline: boolean };

export const GameHeader = memo(({ game, watchers, spectating, isOnline }: GameHeaderProps) => (
  <header className="mx-auto flex min-h-16 max-w-[504px] cramped:flex-wrap items-center gap-2 px-3 pt-[env(safe-area-inset-top)] lg:mt-4 lg:max-w-[928px]">
    <BackButton fallback="/chess" />
    <h1 className="wrap-break-word min-w-0 flex-1 font-bold text-h4">
      {game.type === 'tournament' ? tx('Turnuva · {round}. Tur', { round: game.roundNumber }) : tx('Satranç')}
    </h1>
    {watchers > 0 && (
      <Badge icon={Eye} tone="danger">
        {watchers}
        <span className="sr-only"> {tx('izleyici')}</span>
      </Badge>
    )}
    {spectating && (
      <Badge icon={Eye} tone="blue">
        {tx('İZLİYORSUN')}
      </Badge>
    )}
    {!isOnline && <Badge tone="warn">{tx('Çevrimdışı')}</Badge>}
  </header>
));
