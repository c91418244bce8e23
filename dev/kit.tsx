import { Button } from '@/components/ui/Button';

/** Every piece of the kit in every state. Development only. */
export default function KitPage() {
  return (
    <main className="space-y-8 bg-canvas p-5 text-ink">
      <Button>Hemen Başvur</Button>
    </main>
  );
}
