import { SearchX } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';
import { useOnline } from '@/components/ui/lists/useOnline';
import { Spinner } from '@/components/ui/Spinner';
import { useGoBack } from '@/components/ui/useGoBack';
import { tx } from '@/i18n/tx';

type AbsentPageProps = { loading: boolean; title: string; description: string };

/** In the place of a game or tournament that has not come yet, or does not exist. */
export function AbsentPage({ loading, title, description }: AbsentPageProps) {
  const isOnline = useOnline();
  const goBack = useGoBack('/chess');
  // Without a connection one that this device does not hold looks like none.
  return (
    <main className="relative mx-(--bleed,0px) grid min-h-full place-items-center bg-canvas text-ink">
      {loading || !isOnline ? (
        <Spinner label={tx('Yükleniyor...')} className="size-10 text-blue-600" />
      ) : (
        <EmptyState
          drawing={<IconTile icon={SearchX} tone="neutral" size="lg" round />}
          title={title}
          description={description}
          action={<Button onClick={goBack}>{tx('Geri Dön')}</Button>}
        />
      )}
    </main>
  );
}
