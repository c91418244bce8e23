import { SearchX } from 'lucide-react';
import { useChessGame } from '@/components/chess/useChessGame';
import { useAuthUser } from '@/components/core/useAuth';
import { BackButton } from '@/components/ui/BackButton';
import { EmptyState } from '@/components/ui/EmptyState';
import { useOnline } from '@/components/ui/lists/useOnline';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { useHead, useParams } from '@/router';
import { GameView } from './GameView';

export function ChessGameScreen() {
  useHead({ title: 'Satranç - Keldo' });
  const { id = '' } = useParams<{ id: string }>();
  return <GameOf key={id} id={id} />;
}

function GameOf({ id }: { id: string }) {
  const uid = useAuthUser()?.uid ?? null;
  const chess = useChessGame(id, uid);
  const isOnline = useOnline();
  if (chess.game) return <GameView chess={chess} game={chess.game} uid={uid} />;
  // Without a connection a game that this device does not hold looks like none.
  return (
    <main className="relative mx-(--bleed,0px) grid min-h-full place-items-center bg-canvas text-ink">
      {chess.loading || !isOnline ? (
        <Spinner label={tx('Yükleniyor...')} className="size-10 text-blue-600" />
      ) : (
        <>
          <div className="absolute top-[max(12px,env(safe-area-inset-top))] left-3">
            <BackButton fallback="/chess" />
          </div>
          <EmptyState
            icon={SearchX}
            title={tx('Oyun bulunamadı')}
            description={tx('Bu oyun silinmiş ya da bağlantı hatalı olabilir.')}
          />
        </>
      )}
    </main>
  );
}
