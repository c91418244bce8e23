/*
 * Fills the place of an empty news list with a drawing, a title and a reason. The props choose one
 * of four texts, and a retry button is added only after a failed load.
 */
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

/**
 * The order of the tests decides: a failure hides the query, and a query hides the unread filter.
 * So unreadOnly with query "Navlun" says nothing was found for it, not that all is read.
 */
function textsOf({ failed, query, unreadOnly }: NoNewsProps): [title: string, description: string] {
  if (failed) return ['Bağlantı Hatası', 'İnternet bağlantınızı kontrol edip tekrar deneyin.'];
  if (query) return ['Haber Bulunamadı', `"${query}" için sonuç bulunamadı.`];
  return unreadOnly
    ? ['Harika İş!', 'Tüm haberleri okudunuz! Yeni haberler eklendiğinde burada görünecektir.']
    : ['Haber Bulunamadı', 'Seçtiğiniz kategoride henüz bir haber bulunmuyor.'];
}

/** In the place of the list when it has no rows. */
export function NoNews(props: NoNewsProps) {
  const [title, description] = textsOf(props);
  return (
    <EmptyState
      drawing={<IconTile icon={props.unreadOnly && !props.query ? BookOpen : Newspaper} size="lg" round />}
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
