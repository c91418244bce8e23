import { Button } from '@/components/ui/Button';
import { ChartDrawing } from '@/components/ui/drawings/ChartDrawing';
import { EmptyState } from '@/components/ui/EmptyState';
import { useHead } from '@/router';

export function NotFound() {
  useHead({ title: 'Sayfa bulunamadı - Keldo', meta: { robots: 'noindex' } });
  return (
    <main className="grid min-h-full bg-canvas">
      <EmptyState
        isPage
        drawing={<ChartDrawing />}
        title="Sayfa bulunamadı"
        description="Aradığınız sayfa taşınmış ya da hiç var olmamış olabilir."
        action={<Button href="/">Ana sayfaya dön</Button>}
      />
    </main>
  );
}
