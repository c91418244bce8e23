/*
 * Shows a full-page empty state with a drawing, an explanation and a button that leads back to the
 * start page.
 */
import { Button } from '@/components/ui/Button';
import { ChartDrawing } from '@/components/ui/drawings/ChartDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';

export function NotFound() {
  // The robots value asks search engines to leave this page out of their results.
  useHead({ title: `${tx('Sayfa bulunamadı')} - Keldo`, meta: { robots: 'noindex' } });
  return (
    <main className="grid min-h-full bg-canvas">
      <EmptyState
        isPage
        drawing={<ChartDrawing />}
        title={tx('Sayfa bulunamadı')}
        description={tx('Aradığınız sayfa taşınmış ya da hiç var olmamış olabilir.')}
        action={<Button href="/">{tx('Ana sayfaya dön')}</Button>}
      />
    </main>
  );
}
