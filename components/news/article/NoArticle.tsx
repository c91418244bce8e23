/*
 * Tells the reader that the article does not exist and offers a link back to the news, since a
 * retry would not help.
 */
import { Newspaper } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconTile } from '@/components/ui/IconTile';

export const NoArticle = () => (
  <EmptyState
    drawing={<IconTile icon={Newspaper} size="lg" round />}
    title="Haber bulunamadı"
    action={
      <Button tone="soft" href="/news">
        Haberler
      </Button>
    }
  />
);
