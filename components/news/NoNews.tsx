import { BookOpen, Newspaper } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';

type NoNewsProps = {
  failed: boolean;
  query: string;
  unreadOnly: boolean;
  onRetry: () => void;
};

function textsOf({ failed, query, unreadOnly }: NoNewsProps): [title: string, description: string] {
  if (failed) return ['Bağlantı Hatası', 'İnternet bağlantınızı kontrol edip tekrar deneyin.'];
  const title = unreadOnly ? 'Harika İş!' : 'Haber Bulunamadı';
  if (query) return [title, `"${query}" için sonuç bulunamadı.`];
  return [
    title,
    unreadOnly
      ? 'Tüm haberleri okudunuz! Yeni haberler eklendiğinde burada görünecektir.'
      : 'Seçtiğiniz kategoride henüz bir haber bulunmuyor.',
  ];
}

/** In the place of the list when it has no rows. */
export function NoNews(props: NoNewsProps) {
  const [title, description] = textsOf(props);
  return (
    <EmptyState
      drawing={<IconTile icon={props.unreadOnly ? BookOpen : Newspaper} size="lg" round />}
      title={title}
      description={description}
      action={
        props.failed && (
          <Button tone="soft" onClick={props.onRetry}>
            Tekrar Dene
          </Button>
        )
      }
    />
  );
}

const ROWS = ['first', 'second', 'third', 'fourth'];

/** The large card and four rows, on their way. */
export const NewsSkeleton = () => (
  <div aria-busy="true" className="grid gap-3 lg:grid-cols-2 lg:gap-5">
    <div className="shimmer h-[250px] rounded-card! lg:col-span-2" />
    {ROWS.map((row) => (
      <div key={row} className="flex gap-4 rounded-card border border-line bg-card p-4">
        <div className="flex-1 space-y-2.5">
          <div className="shimmer h-5 w-24" />
          <div className="shimmer h-4" />
          <div className="shimmer h-4 w-4/5" />
          <div className="shimmer h-3 w-2/5" />
        </div>
        <div className="shimmer size-24 rounded-xl!" />
      </div>
    ))}
  </div>
);
