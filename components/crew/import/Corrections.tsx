import type { KeyboardEvent } from 'react';
import { CrewFormField } from '@/components/crew/form/CrewFormField';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { ReviewRow } from '@/services/crew/import/reviewRow';
import type { ReviewCardProps } from './reviewCard';

/** What the crew record says in place of the account's name and rank and the sheet's ship. */
export function Corrections({ row, onChange }: Pick<ReviewCardProps, 'row' | 'onChange'>) {
  const { excelData, matchedUser, editedOverride } = row;
  const shown = {
    name: matchedUser?.name || excelData.name,
    rank: matchedUser?.position || matchedUser?.rank || excelData.rank,
    vessel: excelData.vessel,
    ...editedOverride,
  };
  const field = (name: keyof NonNullable<ReviewRow['editedOverride']>) => ({
    size: 'sm' as const,
    value: shown[name],
    onChange: (text: string) => onChange({ editedOverride: { ...editedOverride, [name]: text } }),
  });
  const close = () => onChange({ editMode: false });
  // Enter would send the form around it, which stores everybody.
  const closeByEnter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || !(event.target instanceof HTMLInputElement)) return;
    event.preventDefault();
    close();
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: only hears the fields inside
    <div className="mt-4 border-ok-line border-t pt-4" onKeyDown={closeByEnter}>
      <h4 className="font-semibold text-sm">{tx('✏️ Crew Kaydında Kullanılacak Bilgiler')}</h4>
      <div className="mt-3 grid grid-cols-1 gap-3 md:grid-cols-2">
        <CrewFormField label={tx('AD SOYAD')} {...field('name')} />
        <CrewFormField label={tx('RÜTBE')} {...field('rank')} />
        <CrewFormField
          className="md:col-span-2"
          label={tx('GEMİ (opsiyonel)')}
          placeholder={tx('Atanmış gemi adı')}
          {...field('vessel')}
        />
      </div>
      <div className="mt-3 flex flex-wrap gap-2">
        <Button tone="done" onClick={close}>
          {tx('Onayla ve Ekle')}
        </Button>
        <Button tone="quiet" onClick={() => onChange({ editMode: false, editedOverride: undefined })}>
          {tx('İptal')}
        </Button>
      </div>
    </div>
  );
}
