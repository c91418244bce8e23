/*
 * Lets the user choose one of the company's ships, or none, and hands back the ship's name. The
 * list comes from the shared company data, so callers pass only the chosen name.
 */
import { Ship as ShipIcon } from 'lucide-react';
import { useCompanyShips } from '@/components/core/CompanyDataProvider';
import { Caption } from '@/components/ui/Caption';
import { Picker } from '@/components/ui/fields/Picker';
import { EmptyText } from '@/components/ui/lists/EmptyText';
import { tx } from '@/i18n/tx';
import { withChosen } from './withChosen';

type ShipPickerProps = {
  label?: string;
  /** The ship's name: by it crew records know their ship. */
  value: string;
  onChange: (ship: string) => void;
  className?: string;
  error?: string;
};

export function ShipPicker({ label = tx('Gemi'), value, ...picker }: ShipPickerProps) {
  const ships = useCompanyShips();
  // An empty array vanishes in `flatMap`, so ships without a name are dropped: "A", "" and "B"
  // give two options. An empty option would look the same as no ship chosen.
  const names = ships.items.flatMap(({ name }) => name || []);
  return (
    <Picker
      {...picker}
      clearable
      icon={ShipIcon}
      label={<Caption>{label}</Caption>}
      title={tx('Gemi Seçiniz')}
      placeholder={tx('Gemi Seçiniz')}
      badge={tx('SEÇİLİ')}
      empty={
        <>
          <ShipIcon aria-hidden strokeWidth={1.5} className="mx-auto mb-3 size-12 text-ink-muted" />
          <EmptyText list={ships} nothing={tx('Kayıtlı gemi bulunamadı.')} />
        </>
      }
      options={withChosen(names, value).map((name) => ({ value: name, label: name }))}
      value={value}
    />
  );
}
