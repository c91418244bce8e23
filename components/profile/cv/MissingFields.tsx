import { TriangleAlert } from 'lucide-react';
import { Button } from '@/components/ui/Button';

type MissingFieldsProps = { names: readonly string[] | undefined; onFill: () => void };

export const MissingFields = ({ names = [], onFill }: MissingFieldsProps) =>
  names.length > 0 && (
    <section className="rounded-2xl border border-warn-line bg-warn-soft p-4">
      <h3 className="flex items-center gap-2 font-bold text-body text-warn">
        <TriangleAlert aria-hidden className="size-5 shrink-0" /> Lütfen Profilinizi Tamamlayın
      </h3>
      <ul className="mt-2 list-disc pl-5 text-ink text-sm">
        {names.map((name) => (
          <li key={name}>{name}</li>
        ))}
      </ul>
      <Button tone="plain" onClick={onFill} className="mt-3">
        Eksik Bilgileri Doldur
      </Button>
    </section>
  );
