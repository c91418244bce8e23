import { SearchX } from 'lucide-react';
import { BackButton } from '@/components/ui/BackButton';
import { EmptyState } from '@/components/ui/EmptyState';
import { useOnline } from '@/components/ui/lists/useOnline';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';

type AbsentPageProps = { loading: boolean; title: string; description: string };

/** In the place of a game or tournament that has not come yet, or does not exist. */
export function AbsentPage({ loading, title, description }: AbsentPageProps) {
  const isOnline = useOnline();
  // Without a connection one that this device does not hold looks like none.
  return (
    <main className="relative mx-(--bleed,0px) grid min-h-full place-items-center bg-canvas text-ink">
      {loading || !isOnline ? (
        <Spinner label={tx('Yükleniyor...')} className="size-10 text-blue-600" />
      ) : (
        <>
          <div className="absolute top-[max(12px,env(safe-area-inset-top))] left-3">
            <BackButton fallback="/chess" />
          </div>
          <EmptyState icon={SearchX} title={title} description={description} />
        </>
      )}
    </main>
  );
}
