/*
 * Fills the page with a drawing, a title, a description and a button that leads back. The two
 * texts are shown as the caller words them; only the button's label is passed through `tx` here.
 */
import { Button } from '@/components/ui/Button';
import { ChessDrawing } from '@/components/ui/drawings/ChessDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { useGoBack } from '@/components/ui/useGoBack';
import { tx } from '@/i18n/tx';

type AbsentPageProps = { title: string; description: string };

/** In the place of a game or tournament that does not exist. */
export function AbsentPage({ title, description }: AbsentPageProps) {
  const goBack = useGoBack('/chess');
  return (
    <main className="mx-(--bleed,0px) grid min-h-full bg-canvas text-ink">
      <EmptyState
        isPage
        drawing={<ChessDrawing />}
        title={title}
        description={description}
        action={<Button onClick={goBack}>{tx('Geri Dön')}</Button>}
      />
    </main>
  );
}
